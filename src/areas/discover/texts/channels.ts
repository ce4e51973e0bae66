import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('discover', {
  searchInChannel: {
    'zh-CN': '在“{channel}”中搜索', 'en-US': 'Search in {channel}', 'ja-JP': '「{channel}」の中を検索', 'vi-VN': 'Tìm trong “{channel}”',
    'zh-TW': '在「{channel}」中搜尋', 'ko-KR': '‘{channel}’에서 검색', 'ne-NP': '“{channel}” मा खोज्नुहोस्',
  },
})
