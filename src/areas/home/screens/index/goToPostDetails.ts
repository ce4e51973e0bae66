import { postLink } from '@/links/forum'
import { auth } from '@/session/signIn'

/** From the home page posts are for members; a guest signs in first and is led there. */
export function goToPostDetails(id: number | string): void {
  if (id) auth(postLink(id))
}
