import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { byValue } from '@/core/wireEnum';
import { translate } from '@/i18n/translate';
import { categoriesWithoutAll, categoryTree, type CategoryTreeNode, type TopCategory } from './categoryTree';

/** For each node a list: itself without its children, then the children. */
const extractSubFilters = (nodes: readonly TopCategory[]): CategoryTreeNode[][] =>
  nodes.map(({ subFilters, ...node }) => [node, ...subFilters]);

type NodesById = Record<Exclude<CategoryEnum, 'realestate__sale__new'>, CategoryTreeNode> &
  Partial<Record<string, CategoryTreeNode>>;

/** Without a prototype, since links and servers choose the key. */
export const AllCategoriesById: NodesById = Object.assign(
  Object.create(null),
  byValue(extractSubFilters(categoriesWithoutAll).flat()),
);

/** The top-level category above a sub-category, or a top-level category itself. */
export const getTopCategory = (id?: string | null) =>
  categoriesWithoutAll.find((top) => top.value === id || top.subFilters.some(({ value }) => value === id));

/** "home/home__diy", "home", or "all" without a category. */
export function getCategoryPath(id?: string | null) {
  if (!id) return 'all';
  const top = getTopCategory(id)?.value;
  return top && top !== id ? `${top}/${id}` : top;
}

/** The label, translated: that of all categories without an id, and empty for an id outside the tree. */
export function getTranslationFromCategories(id?: string | null) {
  const node = id == null ? categoryTree[0] : AllCategoriesById[id];
  return node ? translate(node.i18nKey) : '';
}
