// Files from other hosts, kept in the browser's memory under an object URL.

export interface FileDownload {
  signal: AbortSignal
  /** Milliseconds for the whole file. */
  timeout: number
  /** A larger file is given up as soon as its size is known. */
  mostBytes: number
}

/** Sends no cookies and no headers of ours. Undefined for every failure, an empty file and an abort. */
export async function downloadFile(
  url: string,
  { signal, timeout, mostBytes }: FileDownload,
): Promise<string | undefined> {
  const transfer = new AbortController()
  const stop = () => transfer.abort()
  const timer = setTimeout(stop, timeout)
  signal.addEventListener('abort', stop)
  try {
    const { status, headers, body } = await fetch(url, { credentials: 'omit', signal: transfer.signal })
    if (status !== 200 || !body || Number(headers.get('Content-Length')) > mostBytes) return undefined
    const reader = body.getReader()
    const chunks: BlobPart[] = []
    let bytes = 0
    for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
      bytes += chunk.value.length
      if (bytes > mostBytes) return undefined
      chunks.push(chunk.value)
    }
    return bytes ? URL.createObjectURL(new Blob(chunks, { type: headers.get('Content-Type') ?? '' })) : undefined
  } catch {
    return undefined
  } finally {
    clearTimeout(timer)
    signal.removeEventListener('abort', stop)
    stop()
  }
}

export const removeDownloadedFile = (file: string): void => URL.revokeObjectURL(file)
