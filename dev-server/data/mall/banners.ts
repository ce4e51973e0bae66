/** The adverts at the top of the mall. */
export const mallBanners = [
  { id: 41, title: 'アジアの食材、そろいます', media: '/uploads/market.svg', url: '/pages/shop/index?id=2' },
  { id: 42, title: '秋のうつわ市', media: '/uploads/room.svg', url: '/pages/product/goods?id=108' },
  { id: 43, title: 'みんなで買うと安くなる', media: '/uploads/coast.svg', url: '/pages/apps/groups/index' },
  { id: 44, title: '新生活応援フェア', media: '/uploads/town.svg', url: '/pages/page/index?id=1' },
].map((banner) => ({ ...banner, module: 'page', type: 'banner' }))
