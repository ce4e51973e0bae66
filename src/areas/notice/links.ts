/*
 * Builds the link to the chat page for a user id.
 */
import { type Id, pageLink } from '@/lib/pageLink'

export const chatLink = (userId: Id) => pageLink('/pages/notice/chat', { id: userId })
