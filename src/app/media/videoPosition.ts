// Where a video was filmed: phones write it into the notes of an MP4 or MOV file, which is made of boxes within boxes. The
// notes are emptied in place, as the file names other places in it by number. Of the file only the boxes' heads are read.

interface Box {
  name: string
  start: number
  /** Behind the head: a size of 32 bits, the name, and for a large box its size in 64 bits. */
  content: number
  end: number
}

/** Up to the first that doesn't fit. */
async function* boxesIn(file: Blob, from: number, to: number): AsyncGenerator<Box> {
  for (let start = from; start + 8 <= to; ) {
    const head = await file.slice(start, start + 16).arrayBuffer()
    const view = new DataView(head)
    const size = view.getUint32(0)
    const isLarge = size === 1
    const content = start + (isLarge ? 16 : 8)
    // The last box may leave its size open.
    const end = size ? start + (isLarge ? view.getUint32(8) * 2 ** 32 + view.getUint32(12) : size) : to
    if (end < content || end > to) return
    yield { name: new TextDecoder().decode(head.slice(4, 8)), start, content, end }
    start = end
  }
}

/** The notes on the whole film and on its tracks. */
async function findNotes(file: Blob, from: number, to: number): Promise<Box[]> {
  const notes: Box[] = []
  for await (const box of boxesIn(file, from, to)) {
    if (box.name === 'udta' || box.name === 'meta') notes.push(box)
    if (box.name === 'trak') notes.push(...(await findNotes(file, box.content, box.end)))
  }
  return notes
}

async function emptyNotes(file: File): Promise<File> {
  for await (const { name, content, end } of boxesIn(file, 0, file.size)) {
    if (name !== 'moov') continue
    const parts: BlobPart[] = []
    let done = 0
    for (const note of await findNotes(file, content, end)) {
      const nameAt = note.start + 4
      parts.push(file.slice(done, nameAt), 'free', file.slice(nameAt + 4, note.content))
      parts.push(new Uint8Array(note.end - note.content))
      done = note.end
    }
    return done ? new File([...parts, file.slice(done)], file.name, { type: file.type }) : file
  }
  return file
}

/** The same video, but it doesn't tell where it was taken. A file of another kind stays as it is. */
export const withoutVideoPosition = (file: File): Promise<File> => emptyNotes(file).catch(() => file)
