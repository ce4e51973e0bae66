/*
 * Supplies the few texts of a shop's introduction page in seven languages; `notFound` is for a
 * missing shop, `noIntro` for an existing one that has written nothing about itself.
 */
import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('shopInfoPage', {
  notFound: {
    'zh-CN': '店铺不存在', 'en-US': 'This shop was not found', 'ja-JP': '店舗が見つかりません', 'vi-VN': 'Không tìm thấy shop',
    'zh-TW': '商店不存在', 'ko-KR': '상점을 찾을 수 없습니다', 'ne-NP': 'पसल भेटिएन',
  },
  intro: {
    'zh-CN': '店铺介绍', 'en-US': 'About this shop', 'ja-JP': '店舗紹介', 'vi-VN': 'Giới thiệu shop',
    'zh-TW': '商店介紹', 'ko-KR': '상점 소개', 'ne-NP': 'पसलको परिचय',
  },
  noIntro: {
    'zh-CN': '店铺还没有填写介绍', 'en-US': 'The shop has not written anything yet', 'ja-JP': '紹介文はまだありません', 'vi-VN': 'Shop chưa viết lời giới thiệu',
    'zh-TW': '商店尚未填寫介紹', 'ko-KR': '아직 소개가 없습니다', 'ne-NP': 'पसलले अझै परिचय लेखेको छैन',
  },
})
