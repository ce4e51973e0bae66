import { type Ref, watch } from 'vue'
import type { Result } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { type DecidedRow, useDecisions } from '@/areas/admin/useDecisions'
import { usePagedList } from '@/composables/usePagedList'
import { onPageLoad, onPullDownRefresh } from '@/platform/pages'

/** A list of the workbench. It loads with its page, on a pull-down, and from empty when its tab or filter changes. */
export function useQueue<Row extends DecidedRow>(
  filter: Ref<string>,
  fetchPage: (page: number) => Promise<Result<PageOf<Row>>>,
) {
  const list = usePagedList(fetchPage)
  onPageLoad(list.restart)
  onPullDownRefresh(list.restart)
  watch(filter, () => {
    list.clear()
    void list.restart()
  })
  const { busy, decide } = useDecisions(list, () => filter.value)
  return { list, busy, decide }
}
