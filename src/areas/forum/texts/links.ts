/*
 * Wording for web links in the forum: a generic link title and the two outcomes of copying a link,
 * each in seven languages.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The name 'forumPage' is also used by followLists, homepage and homepageFeeds; no key here
 * repeats one of theirs.
 */
export default defineTexts('forumPage', {
  externalLinkTitle: {
    'zh-CN': '网页链接', 'en-US': 'Web link', 'ja-JP': 'Webリンク', 'vi-VN': 'Liên kết web',
    'zh-TW': '網頁連結', 'ko-KR': '웹 링크', 'ne-NP': 'वेब लिङ्क',
  },
  linkCopied: {
    'zh-CN': '链接已复制', 'en-US': 'Link copied', 'ja-JP': 'リンクをコピーしました', 'vi-VN': 'Đã sao chép liên kết',
    'zh-TW': '已複製連結', 'ko-KR': '링크를 복사했습니다', 'ne-NP': 'लिङ्क कपी भयो',
  },
  copyLinkFailed: {
    'zh-CN': '无法复制链接', 'en-US': 'Could not copy the link', 'ja-JP': 'リンクをコピーできませんでした', 'vi-VN': 'Không sao chép được liên kết',
    'zh-TW': '無法複製連結', 'ko-KR': '링크를 복사하지 못했습니다', 'ne-NP': 'लिङ्क कपी गर्न सकिएन',
  },
})
