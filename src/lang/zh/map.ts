/**
 * Exports an empty group, without any Chinese texts.
 */
export default {}
