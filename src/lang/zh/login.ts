/**
 * Exports an empty group, so no Chinese login texts come from here.
 */
export default {}
