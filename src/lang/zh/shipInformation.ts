export default {
  Crew: '船员',
}
