/**
 * Exports an empty group, which supplies no Chinese texts itself.
 */
export default {}
