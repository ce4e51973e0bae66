import { shallowRef } from 'vue'
import { usePage } from '@/platform/pages'
import { type MergedListQuery, type MergeRules, useMergedProductList } from './mergedList'
import { BY_WEIGHT, type ProductOrder } from './productList'

/** A list that the user searches and sorts. `change` shows it anew from the top. */
export function useGoodsList(initial: MergedListQuery, rules: MergeRules) {
  const page = usePage()
  const asked = shallowRef<MergedListQuery & ProductOrder>({ ...BY_WEIGHT, ...initial })
  const list = useMergedProductList(() => asked.value, rules)

  function change(changes: MergedListQuery): void {
    asked.value = { ...asked.value, ...changes }
    list.clear()
    page.scrollTo(0)
    void list.restart()
  }

  return { list, asked, change }
}
