// The kinds of notices that the forum sends, one a line. A new one shows in its tab, counts there and leads to its page.
// No `@/` paths: the stand-in reads it, too.

interface NoticeKind {
  /** Of the notice centre. */
  tab: 'activities' | 'mentions' | 'likes' | 'reports'
  /** Whose name and picture its card has. */
  sender: 'user' | 'activity' | 'platform'
  /** What a tap opens; "notice" is its own text in full. */
  target: 'post' | 'comment' | 'followers' | 'notice'
}

export const NOTICE_KINDS = {
  bbs_activity: { tab: 'activities', sender: 'activity', target: 'post' },
  bbs_mention: { tab: 'mentions', sender: 'user', target: 'comment' },
  bbs_comment: { tab: 'mentions', sender: 'user', target: 'comment' },
  bbs_post_like: { tab: 'likes', sender: 'user', target: 'post' },
  bbs_comment_like: { tab: 'likes', sender: 'user', target: 'comment' },
  bbs_follow: { tab: 'likes', sender: 'user', target: 'followers' },
  find_follow: { tab: 'likes', sender: 'user', target: 'followers' },
  bbs_report_result: { tab: 'reports', sender: 'platform', target: 'notice' },
  bbs_warn: { tab: 'reports', sender: 'platform', target: 'notice' },
  bbs_moderation: { tab: 'reports', sender: 'platform', target: 'notice' },
} as const satisfies Record<string, NoticeKind>

type Kinds = typeof NOTICE_KINDS
export type ForumNoticeKind = keyof Kinds
export type NoticeTab = NoticeKind['tab']
export type NoticeSender = NoticeKind['sender']
/** The kinds that users send by what they do. */
export type UserNoticeKind = { [K in ForumNoticeKind]: Kinds[K]['sender'] extends 'user' ? K : never }[ForumNoticeKind]

/** The server's counter of what is unread in a tab. */
export const TAB_COUNTERS = {
  activities: 'activity_unread',
  mentions: 'reply_at_unread',
  likes: 'like_follow_unread',
  reports: 'moderation_unread',
} as const satisfies Record<NoticeTab, string>

export const noticeKindOf = (modules: string): NoticeKind | undefined =>
  Object.hasOwn(NOTICE_KINDS, modules) ? NOTICE_KINDS[modules as ForumNoticeKind] : undefined

export const kindsInTab = (tab: NoticeTab): ForumNoticeKind[] =>
  (Object.keys(NOTICE_KINDS) as ForumNoticeKind[]).filter((kind) => NOTICE_KINDS[kind].tab === tab)
