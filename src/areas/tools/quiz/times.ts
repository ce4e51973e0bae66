const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0')

/** Minutes and seconds: "07:05". */
export function formatTime(seconds: number): string {
  const span = Math.max(0, seconds || 0)
  return `${twoDigits(span / 60)}:${twoDigits(span % 60)}`
}

/** By the phone's clock: "7/3 09:05". */
export function formatHistoryDate(time: number): string {
  const date = new Date(time)
  if (Number.isNaN(date.getTime())) return ''
  return `${date.getMonth() + 1}/${date.getDate()} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
}
