/**
 * The Chinese label for a vessel's name.
 */
export default {
  NameOfVessel: '船舶名称',
}
