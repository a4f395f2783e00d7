/** The colours of the server's grades for evaluations and trainings, from the best to the worst. */
const colors: Record<string, string> = {
  优秀: '#18cf77',
  良好: '#ffc445',
  一般: '#4598ff',
  较差: '#ff4545',
  极差: '#b91f1b',
}

/** The badge of a card. An unknown grade has none. */
export function gradeBadge(grade: string) {
  const color = colors[grade]
  return color ? { text: grade, color } : undefined
}
