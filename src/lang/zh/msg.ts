/**
 * Chinese names of two states: confirmed, and waiting for confirmation.
 */
export default {
  confirmed: '已确认',
  needConfirmed: '待确认',
}
