import type { FilterConfig, FilterType } from './FilterConfig';

export type FilterHandlers<Extra, Result> = {
  [Type in FilterType]: (filter: Extract<FilterConfig, { type: Type }>, extra: Extra) => Result;
};

/** One handler for each kind of filter: the compiler tells every caller of a new kind. */
export const createExhaustiveFilterGetter =
  <Extra = void, Result = unknown>(handlers: FilterHandlers<Extra, Result>) =>
  (filter: FilterConfig, extra: Extra): Result | undefined =>
    handlers[filter.type]?.(filter as never, extra);
