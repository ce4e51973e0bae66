/** A chunk of the build and all that it imports statically, however deep. */
export function withImports<Chunk extends { imports: string[] }>(
  chunk: Chunk,
  chunks: Partial<Record<string, Chunk>>,
): Chunk[] {
  const found = new Set([chunk])
  for (const { imports } of found) for (const name of imports) if (chunks[name]) found.add(chunks[name])
  return [...found]
}
