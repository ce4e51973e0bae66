/*
 * Offers the entry that closes or reopens a listing. The wording follows from the channel, the
 * intent and whether the listing is done, and the same state decides which status is sent. The
 * entry is built anew for the post it is given, so its name, icon and request agree with each
 * other.
 */
import { CircleCheck, RotateCcw } from '@lucide/vue'
import { usePostAction } from '@/areas/forum/details/usePostAction'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import {
  getListingStatusCopyKeys,
  isListingCompleted,
  resolveListingChannelCode,
} from '@/areas/forum/listings/listingStatus'
import type { ForumPost } from '@/areas/forum/posts/forumPost'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import listingTexts from '@/areas/forum/texts/listingStatus'
import texts from '@/areas/forum/texts/postManage'
import { useText } from '@/i18n/useText'
import { updateListingStatus } from './api'

const t = useText(texts)
const tListing = useText(listingTexts)

export const listingStatusCopyKeys = (post: ForumPost) =>
  getListingStatusCopyKeys(resolveListingChannelCode(post), isListingCompleted(post), post.listing?.intent)

/** The action sheet's entry that marks a listing as done, or reopens it; undefined where the reader can't. */
export function useListingStatus(details: PostDetails) {
  const action = usePostAction(details)

  return function listingEntry(post: ForumPost) {
    const { listing } = post
    const keys = listingStatusCopyKeys(post)
    // No copy keys means a channel outside goods, cars and housing. While an action is running the
    // entry is left out too, so a second change can't start from the old status.
    if (!listing || !keys || !details.rights.canManageListingStatus || action.busy()) return undefined
    const name = tListing(keys.action)
    // The target is the opposite of the present state: a completed listing goes to "ongoing", any
    // other to "completed".
    const status = isListingCompleted(post) ? 'ongoing' : 'completed'
    const onListingStatusTap = () =>
      action.run({
        confirm: { title: name, text: tListing(keys.confirm), confirm: name },
        call: () => updateListingStatus(post.id, status),
        sync: markForumPostListDirty,
        changes: { bizStatus: status, listing: { ...listing, status } },
        success: name,
        failure: t('listingStatusUpdateFailed'),
      })
    return { name, icon: status === 'completed' ? CircleCheck : RotateCcw, run: onListingStatusTap }
  }
}
