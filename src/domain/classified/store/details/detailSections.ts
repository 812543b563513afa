import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { RootState } from '@/core/storeAccess';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import type { ClassifiedDetails, DetailEntry, DetailSections } from './DetailEntry';

const ClassifiedDetailsReduxStateName = 'ClassifiedDetails';

/** What all the slices of the details are made with: they share one state. */
export const sharedState = { name: ClassifiedDetailsReduxStateName, initialState: {} as ClassifiedDetails } as const;

/** The section of this name under each key that is given, made when missing. The empty slug is a key like any other. */
export function sectionsAt<Name extends keyof DetailSections>(
  state: ClassifiedDetails,
  name: Name,
  { slug, uuid }: Partial<ClassifiedKeys>,
) {
  const entries: Partial<DetailSections>[] = [];
  if (slug != null) entries.push(entryIn((state.bySlug ??= {}), slug));
  if (uuid != null) entries.push(entryIn((state.byId ??= {}), uuid));
  return entries.map((entry) => (entry[name] ??= {} as DetailSections[Name]) as DetailSections[Name]);
}

/** The reducers of a request that is kept in this section, under the keys that `keysOf` finds in a payload. */
export const requestIn = <Name extends keyof DetailSections, Payload = ClassifiedKeys>(
  name: Name,
  fields?: Parameters<typeof requestAt<ClassifiedDetails, DetailSections[Name], Payload>>[1],
  keysOf = (payload: Payload) => payload as Partial<ClassifiedKeys>,
) =>
  requestAt((state: ClassifiedDetails, payload: Payload) => sectionsAt(state, name, keysOf(payload)), {
    clearedBy: ['PENDING'],
    ...fields,
  });

export const allEntries = ({ bySlug = {}, byId = {} }: ClassifiedDetails): DetailEntry[] => [
  ...Object.values(bySlug),
  ...Object.values(byId),
];

const NO_SECTION = {};

/** Turns readers of a section into selectors that take an ad's slug, and into their twins that take its uuid. */
export function selectorsOf<
  Name extends keyof DetailSections,
  Readers extends Record<string, (section: DetailSections[Name]) => unknown>,
>(name: Name, readers: Readers, { ignoresEmptyKey = false } = {}) {
  const sectionAt = (state: RootState, side: keyof ClassifiedDetails, key?: string) =>
    key == null || (ignoresEmptyKey && !key) ? undefined : state.ClassifiedDetails[side]?.[key]?.[name];

  const selectorsBy = (side: keyof ClassifiedDetails) =>
    Object.fromEntries(
      Object.entries(readers).map(([field, read]) => [
        field,
        (state: RootState, key?: string) => read((sectionAt(state, side, key) ?? NO_SECTION) as DetailSections[Name]),
      ]),
    ) as { [Field in keyof Readers]: (state: RootState, key: string | undefined) => ReturnType<Readers[Field]> };

  return { bySlug: selectorsBy('bySlug'), byId: selectorsBy('byId') };
}
