import { computed, ref } from 'vue'
import { collectCategoryNames, type MallCategoryNode, readCategoryTree } from '@/areas/mall/categories/category'
import { useDynamicTexts } from '@/composables/useDynamicTexts'
import { currentLang } from '@/i18n/catalog'
import type { Id } from '@/lib/fields'
import { useCommonStore } from '@/stores/common'

const MAX_SUB_CATEGORIES = 12

/** The mall's root categories in the reader's language. `initialId` is chosen as soon as the settings have it. */
export function useDealCategories(initialId: Id) {
  const common = useCommonStore()
  const chosenId = ref(initialId)
  const tree = computed(() => readCategoryTree(common.modulesData.categoryModules).filter(({ id }) => id))
  const formatCategoryName = useDynamicTexts(() => collectCategoryNames(tree.value, currentLang.value), 'mall-category')

  const labelled = ({ id, name }: MallCategoryNode) => ({ id, name: formatCategoryName(name) })
  const roots = computed(() => tree.value.map(labelled))

  /** None on the tab of all deals. */
  const current = computed(() => {
    const root = tree.value.find(({ id }) => id === chosenId.value)
    return root && { ...labelled(root), children: root.childlist.slice(0, MAX_SUB_CATEGORIES).map(labelled) }
  })

  return { roots, current, chosenId }
}
