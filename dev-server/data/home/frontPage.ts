// What the makers of the app put on the home page: banners, today's adverts and announcements. The advertisers' own
// pages lie in routes/home/adverts.ts.

import type { Words } from '../../routes'

export interface Advertiser {
  id: number
  picture: string
  color: string
  title: string
  text: string
}

export const advertisers: Advertiser[] = [
  {
    id: 1,
    picture: 'sim',
    color: '#274e9a',
    title: '外国人のためのSIM 月990円',
    text: '在留カードだけで申し込めます。店頭に行く必要はありません。サポートは7言語、契約の縛りはありません。',
  },
  {
    id: 2,
    picture: 'coast',
    color: '#168381',
    title: '週末の海と温泉 日帰りバス',
    text: '新宿、横浜、名古屋から出発。はじめての方にも、入り方を多言語のガイドがご案内します。',
  },
  {
    id: 3,
    picture: 'market',
    color: '#a26a18',
    title: 'アジア食材市 今月も開催',
    text: '40を超えるお店が集まります。ハラール、ベジタリアンの屋台もあります。入場は無料です。',
  },
]

export const headerBanners = [
  { id: 5, title: '九州の旬を、産地からそのまま', image: '/uploads/orange.svg', link: '/pages/home' },
  { id: 6, title: 'はじめての確定申告', image: '/uploads/papers.svg', news_id: 12 },
]

export const adminBanners = [
  { id: 22, title: 'はじめての確定申告', image: '/uploads/papers.svg', news_id: 12 },
  { id: 21, title: '秋の多言語なんでも相談週間', image: '/uploads/town.svg', link: '/pages/forum/v2/home' },
]

export const announcements: { id: number; importance: 'high' | 'normal'; title: Words }[] = [
  {
    id: 301,
    importance: 'normal',
    title: {
      'zh-CN': '可以翻译的语言增加了',
      'en-US': 'Posts can be translated into more languages',
      'ja-JP': '翻訳できる言語が増えました',
      'vi-VN': 'Đã có thêm ngôn ngữ dịch',
      'zh-TW': '可以翻譯的語言增加了',
      'ko-KR': '번역할 수 있는 언어가 늘었습니다',
      'ne-NP': 'अनुवाद हुने भाषा थपिए',
    },
  },
  {
    id: 302,
    importance: 'high',
    title: {
      'zh-CN': '今晚凌晨 2 点到 4 点系统维护，期间无法发帖',
      'en-US': 'Maintenance tonight from 2 to 4 a.m. Posting will be paused',
      'ja-JP': '今夜2時から4時までメンテナンスのため、投稿できません',
      'vi-VN': 'Bảo trì từ 2 đến 4 giờ đêm nay, tạm thời không đăng bài được',
      'zh-TW': '今晚凌晨 2 點到 4 點系統維護，期間無法發文',
      'ko-KR': '오늘 밤 2시부터 4시까지 점검으로 글을 쓸 수 없습니다',
      'ne-NP': 'आज राति 2 देखि 4 बजेसम्म मर्मत हुन्छ, पोस्ट गर्न मिल्दैन',
    },
  },
]

/** Since the app has opened its doors; more people come in the evening. */
export function visits(now = new Date()) {
  const minutes = ((now.getUTCHours() + 9) % 24) * 60 + now.getUTCMinutes()
  const days = Math.floor(now.getTime() / 86_400_000) - 20_000
  const today = Math.round(2140 * (minutes / 1440) ** 1.5) + 36
  return { today, yesterday: 2176, total: 183_200 + days * 190 + today }
}
