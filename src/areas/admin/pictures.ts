import { oss } from '@/app/pictureUrls'
import { firstText, isRecord, recordOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

/** Distinct addresses from a list, a single picture, or either as JSON text. */
export function readManagementImages(value: unknown): string[] {
  const paths = [safeJsonParse(value, value)].flat().map((picture) => {
    const { url, image, src, path } = recordOf(picture)
    return isRecord(picture) ? firstText(url, image, src, path) : typeof picture === 'string' ? picture.trim() : ''
  })
  return [...new Set(paths.filter(Boolean))]
}

export function formatManagementImage(path: string, thumbnail = false): string {
  if (/^(https?|data|blob|file):/i.test(path)) return path
  return thumbnail ? oss(path, 320, 320) : oss(path, 1600)
}
