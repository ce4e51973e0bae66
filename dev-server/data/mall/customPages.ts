// Pages as the page builder stores them: 1 is a campaign with every kind of block, 2 has every picture arrangement.

const picture = (name: string) => `/uploads/${name}.svg`

const block = (type: string, data: object[] = [], params = {}, style = {}, name = '') => ({
  name,
  type,
  params,
  style,
  data,
})

const INSET = { margin: '12px 16px 0' }
const CARD = { ...INSET, background: '#ffffff', 'border-radius': '16px' }
const SMALL_PRINT = { margin: '0 16px', color: '#636d7e', fontSize: '12px', textAlign: 'center' }

const heading = (categoryName: string, categoryIcon: string, categoryLink: string) =>
  block('categoryTitle', [{ categoryName, categoryIcon, categoryLink }], {}, INSET)

const divider = (lineText: string, lineTextBackground: string) =>
  block(
    'division',
    [],
    {
      lineWidth: '70%',
      lineHeight: '1px',
      lineBackground: '#d9cbb8',
      lineText,
      lineTextColor: '#744700',
      lineTextSize: '14px',
      lineTextBackground,
      lineTextPadding: '0 12px',
    },
    { padding: '24px 0 4px' },
  )

const campaign = (origin: string, appOrigin: string) => ({
  page: {
    params: { navigationBarTitleText: '新生活応援フェア', share_title: '新生活応援フェア開催中' },
    style: {
      navigationBarTextStyle: '#ffffff',
      navigationBarBackgroundColor: '#893417',
      pageBackgroundColor: '#fbf5ec',
    },
  },
  item: [
    block('search', [], {}, INSET),
    block(
      'banner',
      [
        { image: picture('market'), link: '/pages/shop/info?id=2' },
        { image: picture('room'), link: '/pages/product/goods?id=108' },
        { image: picture('coast'), link: `${origin}/api/web/advert?id=1` },
      ],
      { height: '320rpx', interval: '4000' },
      { ...INSET, borderRadius: '16px' },
    ),
    block(
      'menu',
      [
        { text: 'カテゴリー', icon: 'qlIcon-fenlei', bgClass: 'bg-orange', link: '/pages/category' },
        { text: '共同購入', icon: 'qlIcon-pintuan', bgClass: 'bg-green', link: '/pages/apps/groups/index' },
        { text: 'お店の紹介', icon: 'qlIcon-dianpu', bgClass: 'bg-cyan', link: '/pages/shop/info?id=2' },
        { text: '写真で見る', icon: 'qlIcon-liwu', bgClass: 'bg-mauve', link: '/pages/page/index?id=2' },
        ...[
          { text: 'ポイント計算', icon: 'qlIcon-yijian', bgClass: 'bg-blue', name: 'hsp-calculator' },
          { text: '外免切替', icon: 'qlIcon-shoucang', bgClass: 'bg-olive', name: 'gaimen-quiz' },
        ].map(({ name, ...row }) => ({ ...row, link: `${appOrigin}/static/pages/tools/${name}.html` })),
      ].map((row) => ({ ...row, iconClass: 'text-white' })),
      {
        menuType: 'icon',
        colfive: '4',
        menuTextSize: '12px',
        menuIconSize: '24px',
        menuHeightWidth: '44px',
        menuBorderRadius: '12px',
        menuMarginTop: '16px',
        menuMarginBottom: '6px',
      },
      { ...CARD, paddingBottom: '12px' },
    ),
    block(
      'notice',
      [{ content: '今月末まで、炊飯器は送料無料', link: '/pages/product/goods?id=104' }],
      { show: true },
      CARD,
    ),
    block('headlines', [], {}, CARD),
    block('activity', [{ activity: 'group' }, { activity: 'seckill' }], { colStyle: 'col-2' }, CARD),
    heading('まずはこれから', 'qlIcon-shoucang', '/pages/product/list'),
    block(
      'goods',
      [104, 106, 101, 108].map((goodsLink) => ({ goodsLink })),
      {},
      { margin: '0 16px' },
    ),
    block('classify', [{ categoryId: 200 }, { categoryId: 300 }], { colStyle: 'col-2' }, CARD),
    block('video', [{ video: '/uploads/sample.mp4', image: picture('town') }], {}, { ...INSET, borderRadius: '16px' }),
    block(
      'image',
      [
        ['momo', 102],
        ['spice', 103],
        ['teatin', 105],
      ].map(([name, id]) => ({ image: picture(`${name}`), link: `/pages/product/goods?id=${id}` })),
      { imgLayout: '3', imgPaddingTb: '0px', imgPaddingLf: '0px' },
      { ...INSET, borderRadius: '16px' },
    ),
    block('article', [{ articleLink: 302 }, { articleLink: 301 }], { showTime: true, showView: true }, CARD),
    divider('あなたへのおすすめ', '#fbf5ec'),
    block('likes', [], {}, INSET),
    block('empty', [], {}, { height: '12px' }),
    block('bargain', [], {}, SMALL_PRINT, '値引き交渉（準備中）'),
    block('seckill', [], {}, SMALL_PRINT, 'タイムセール（準備中）'),
  ],
})

const SQUARE = ['momo', 'spice', 'teatin', 'rice', 'noodle', 'orange', 'kettle', 'cup', 'cooker']
/** For each arrangement, its pictures: square or wide. */
// biome-ignore format: a table
const SHAPES = {
  1: 'w', 2: 'ssss', 3: 'sss', 4: 'ssss', 5: 'sssss',
  11: 'swss', 12: 'wwwww', 13: 'wwsswwww', 14: 'wwwsswwww', 15: 'wwsswwwww', 16: 'wwssssww', 17: 'wwww',
}

const gallery = () => ({
  page: {
    params: { navigationBarTitleText: '写真で見るフェア', share_title: '写真で見るフェア' },
    style: {
      navigationBarTextStyle: '#000000',
      navigationBarBackgroundColor: '#ffffff',
      pageBackgroundColor: '#ffffff',
    },
  },
  item: Object.entries(SHAPES).flatMap(([imgLayout, shapes]) => [
    divider(`No. ${imgLayout}`, '#ffffff'),
    block(
      'image',
      [...shapes].map((shape, i) => ({
        image: picture(shape === 's' ? SQUARE[i] : ['market', 'room', 'coast'][i % 3]),
        link: '/pages/product/list',
      })),
      { imgLayout, imgPaddingTb: '2px', imgPaddingLf: '2px' },
      { padding: '8px 14px 0' },
    ),
  ]),
})

export const customPage = (id: number, origin: string, appOrigin: string): object | undefined =>
  [campaign, gallery][id - 1]?.(origin, appOrigin)
