import { type InjectionKey, inject } from 'vue'
import type { ChatMessageRow } from '@/areas/notice/chat/chatMessage'
import type { Id } from '@/lib/fields'

interface ChatSender {
  /** Empty for the service desk, which has no homepage. */
  id: Id
  name: string
  avatar: string
  isShop?: boolean
}

/** What all rows of a conversation share. It is provided, so that a change draws only the rows that it concerns. */
interface ChatView {
  self: ChatSender
  peer: ChatSender
  /** The row whose translation menu is open. */
  showTranslatePopupId: Id
  goToChatUserHomepage(userId: Id): void
  previewChatImage(row: ChatMessageRow): void
  retry(row: ChatMessageRow): void
}

export const chatViewKey: InjectionKey<ChatView> = Symbol('chat')

export const useChatView = () => inject(chatViewKey) as ChatView
