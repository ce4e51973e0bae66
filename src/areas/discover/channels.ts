export interface DiscoverChannel {
  code: 'second' | 'cars' | 'housing' | 'jobs' | 'tasukeai'
  /** Codes and names that boards of this channel have had, in lower case. */
  categoryAliases: readonly string[]
}

/** A board is looked up in this order. */
export const CHANNELS: readonly DiscoverChannel[] = [
  { code: 'second', categoryAliases: ['second', '無料中古', '中古マーケット', '免费二手', '二手市场'] },
  { code: 'cars', categoryAliases: ['cars'] },
  {
    code: 'housing',
    categoryAliases: [
      'housing',
      '房产租售',
      '房屋租赁',
      '不動産賃貸・売買',
      '賃貸住宅',
      'property rentals & sales',
      'rental housing',
      'thuê & mua bán nhà đất',
      'nhà cho thuê',
      '租房搬家',
      '住まい・引越し',
    ],
  },
  { code: 'jobs', categoryAliases: ['jobs', '工作招聘', '求人・仕事'] },
  { code: 'tasukeai', categoryAliases: ['tasukeai', '助け合い', '求助互助', '互助'] },
]

/** By the board's code, else by any of its names. */
export function findChannelForCategory(
  board: { code?: string; name?: string; title?: string } | null | undefined,
): DiscoverChannel | undefined {
  const [code, ...names] = [board?.code, board?.name, board?.title].map((word) => (word ?? '').trim().toLowerCase())
  const words = [code, ...names].filter(Boolean)
  return (
    CHANNELS.find((channel) => channel.code === code) ??
    CHANNELS.find(({ categoryAliases }) => words.some((word) => categoryAliases.includes(word)))
  )
}
