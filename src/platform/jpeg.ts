// The canvas pass that makes a JPEG. It runs in a worker too, so it needs no document where there is OffscreenCanvas.

export interface JpegOptions {
  /** 1 to 100 */
  quality: number
  /** In pixels. A smaller picture is not enlarged; a long screenshot gets as many pixels as a square with this side. */
  longSide: number
}

export interface JpegJob extends JpegOptions {
  file: Blob
}

export async function drawJpeg(
  source: CanvasImageSource,
  width: number,
  height: number,
  options: JpegOptions,
): Promise<Blob> {
  if (!width || !height) throw new Error('image dimensions unavailable')
  const [short, long] = width < height ? [width, height] : [height, width]
  const scale = Math.min(1, options.longSide / (long > 3 * short ? Math.sqrt(width * height) : long))
  const canvas = typeof OffscreenCanvas === 'function' ? new OffscreenCanvas(1, 1) : document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(width * scale))
  canvas.height = Math.max(1, Math.round(height * scale))
  const context = canvas.getContext('2d') as CanvasRenderingContext2D | null
  if (!context) throw new Error('canvas context unavailable')
  // JPEG has no transparency, and would turn it black.
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.imageSmoothingQuality = 'high'
  context.drawImage(source, 0, 0, canvas.width, canvas.height)
  const [type, quality] = ['image/jpeg', options.quality / 100]
  const jpeg = await ('convertToBlob' in canvas
    ? canvas.convertToBlob({ type, quality })
    : new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality)))
  // Safari counts a canvas against its memory limit until it is emptied.
  canvas.width = 0
  if (!jpeg) throw new Error('canvas compression failed')
  return jpeg
}

export async function encodeJpeg({ file, ...options }: JpegJob): Promise<Blob> {
  const bitmap = await createImageBitmap(file)
  return drawJpeg(bitmap, bitmap.width, bitmap.height, options).finally(() => bitmap.close())
}
