import { toast } from '@/app/toast'
import type { Id } from '@/lib/fields'
import { postLink } from '@/links/forum'
import { openPage } from '@/platform/pages'

/** Opens the post that a card is about, or says `missing` where it names none. */
export function openPost({ postId, commentId }: { postId: Id; commentId?: Id }, missing: string): void {
  if (postId) openPage(postLink(postId, { commentId: commentId || undefined }))
  else void toast(missing)
}
