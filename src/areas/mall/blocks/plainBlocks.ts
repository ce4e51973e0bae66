import { type FunctionalComponent, h } from 'vue'
import type { PageBuilderBlock } from './block'

function plainBlock(text: (name: string) => string): FunctionalComponent<{ pageData: PageBuilderBlock }> {
  return Object.assign(({ pageData }: { pageData: PageBuilderBlock }) => h('div', text(pageData.name)), {
    props: { pageData: { type: Object, required: true } },
  })
}

export const quelPageBargain = plainBlock((name) => `${name}quelpage-bargain`)
export const quelPageSeckill = plainBlock((name) => `${name}quelpage-seckill`)
export const quelPageEmpty = plainBlock(() => '')
