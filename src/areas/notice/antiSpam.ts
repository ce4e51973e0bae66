export function refusedAsSpam(url: string, data: unknown, userId: number, envelope: unknown): string {
  return `${url}${data}${userId}${envelope}`
}
