/**
 * The Chinese label for a call sign.
 */
export default {
  callsign: '呼号',
}
