import type { FilterFields } from './ActiveFilters';
import type { FilterCondition, FilterConfig, FilterRequirement } from './FilterConfig';

/** Of a list, one member among the condition's values is enough. A missing value is among none. */
export function matchRequirement(requirement: FilterRequirement | undefined, search: FilterFields): boolean {
  if (!requirement) return true;
  switch (requirement.type) {
    case 'condition': {
      const searchValues = [search[requirement.fieldName]].flat();
      const isShared = requirement.values.some((value) => searchValues.includes(value));
      return requirement.shouldMatch ? isShared : !isShared;
    }
    case 'and':
      return requirement.requirements.every((inner) => matchRequirement(inner, search));
    case 'or':
      return requirement.requirements.some((inner) => matchRequirement(inner, search));
    default:
      return false;
  }
}

/** The conditions inside a requirement, depth first: they name the fields that it reads. */
export function flattenRequirementMatcher(requirement?: FilterRequirement): FilterCondition[] {
  if (!requirement) return [];
  return requirement.type === 'condition' ? [requirement] : requirement.requirements.flatMap(flattenRequirementMatcher);
}

/** Each definition after those whose fields it reads. Throws when there is no such order. */
export function orderConfigByRequirements(filters: readonly FilterConfig[]): FilterConfig[] {
  const ordered: FilterConfig[] = [];
  const placedFields = new Set<string>();

  let waiting = filters;
  while (waiting.length > 0) {
    const postponed: FilterConfig[] = [];
    for (const filter of waiting) {
      if (flattenRequirementMatcher(filter.requirement).every(({ fieldName }) => placedFields.has(fieldName))) {
        ordered.push(filter);
        placedFields.add(filter.fieldName);
      } else postponed.push(filter);
    }
    if (postponed.length === waiting.length) {
      throw new Error('Impossible to create the create dependency tree, some dependencies are never fulfilled');
    }
    waiting = postponed;
  }
  return ordered;
}
