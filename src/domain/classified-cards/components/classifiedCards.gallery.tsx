/*
 * Shows ad cards from a real search in all the layouts and states that the chips offer. The chosen
 * subject sets the search filters, the ads found come back through the store, and prepared fields
 * are laid over the first few. The list then takes either that result or a fixed state. Flag chips
 * write to the store, so the cards follow them at once.
 */
import { addDays } from 'date-fns/addDays';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Paged } from '@/core/paging';
import { calendarDate } from '@/core/stayDays';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import {
  SearchClassifiedsSelectors,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Screen } from '@/ui/screen/Screen';
import { Chips } from '@/ui/toggle/Chips';
import { ClassifiedsList } from './list/ClassifiedsList';
import { ClassifiedsListHorizontal } from './list/ClassifiedsListHorizontal';

/**
 * Counted from today, so the stay searched for lies in the future whenever the gallery is loaded.
 */
const inDays = (days: number) => calendarDate(addDays(Date.now(), days));

/** A search of the sandbox's ads, and what is laid over the first of them to show the rarer states. */
const SUBJECTS: Record<string, [ActiveFilters, ...Partial<Classified>[]]> = {
  Tout: [{}],
  Vélos: [
    { terms: 'vélo' },
    { isUrgent: true },
    { price: 180, hasDiscount: true, initialPrice: 240 },
    { type: 'give' },
    { type: 'looking_for' },
    { isBlockedUntilMessagesAnswered: true },
    { city: 'Genève', country: 'CH', currency: 'CHF', isFixedPrice: false },
    { thumbnail: undefined },
    { soldOut: true, city: 'Saint-Rémy-en-Bouzemont-Saint-Genest' },
  ],
  Logements: [{ category: 'realestate' }, { isTenantPackActive: true }, { category: 'realestate__sale__new' }],
  Vacances: [{ category: 'vacations' }, { hasSuperHost: true }, { category: 'vacations__guest_rooms' }],
  Séjours: [
    { category: 'vacations__rentals', vacations_rentals_dates: { startDate: inDays(22), endDate: inDays(27) } },
  ],
  Emplois: [{ category: 'job' }, { nbMessages: 0 }, { nbMessages: 12 }],
};

/**
 * The first name is the one chosen at the start, here as in the subjects and states.
 */
const LAYOUTS = ['Deux colonnes', 'Une colonne', 'Bandeau'];

/**
 * Undefined stands for the live result; the other entries replace it whole.
 */
const STATES: Record<string, Paged<Classified> | undefined> = {
  Annonces: undefined,
  Chargement: { status: 'PENDING' },
  Vide: { status: 'RESOLVED', items: [] },
  Échec: { status: 'REJECTED' },
};

const FLAGS = {
  'Prix par nuit': NewFeaturesEnum.SEARCH_CLASSIFIED__VACATIONS_RENTALS__PRICE_NIGHT,
  Décompte: NewFeaturesEnum.ADS__SEARCH_CLASSIFIED_DISCOUNTED,
  Candidats: NewFeaturesEnum.SEARCH_CLASSIFIEDS__JOB_APPLICANTS_NUMBER,
  Notes: NewFeaturesEnum.SEARCH_CLASSIFIED__REVIEWS_DISPLAY,
  'Coup de cœur': NewFeaturesEnum.RLX__TRAVELERS_FAVORITE_LABEL,
};

/**
 * The tenth ad, past the eight that a subject changes at most, so the dimmed look falls on an
 * unaltered card. A shorter result has no viewed ad.
 */
const VIEWED_INDEX = 9;

export default function ClassifiedCardsGallery() {
  const dispatch = useDispatch();
  const [subject, subjects] = useChoice(Object.keys(SUBJECTS));
  const [layout, layouts] = useChoice(LAYOUTS);
  const [state, states] = useChoice(Object.keys(STATES));
  const found = useTypedSelector(SearchClassifiedsSelectors.paged);
  const currentPage = useTypedSelector(SearchClassifiedsSelectors.currentPage);
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);

  // Runs again after signing in or out, so the chosen subject's filters are set once more.
  useEffect(() => {
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(SUBJECTS[subject][0]));
  }, [dispatch, subject, isLoggedIn]);

  // The first entry of a subject is its search, so it is skipped; the change at index 0 belongs to
  // the first ad. Ads without a change keep their identity, and the memo keeps the altered ones,
  // because a card compares records by identity and a new copy would be drawn again.
  const items = useMemo(() => {
    const [, ...changes] = SUBJECTS[subject];
    return found.items?.map((ad, index) => (changes[index] ? { ...ad, ...changes[index] } : ad));
  }, [found.items, subject]);
  // A fixed state such as the pending one carries no ads of its own. The strip below still gets
  // those found, with only its fetching mark taken from here.
  const list = STATES[state] ?? { ...found, items };
  const viewedSlug = items?.[VIEWED_INDEX]?.slug;

  const flags = Object.entries(FLAGS).map(([name, id]) => <FlagChip key={id} name={name} id={id} />);
  const strip = <ClassifiedsListHorizontal classifieds={items} isFetching={list.status === 'PENDING'} />;

  // The list asks for its first page or the next one: after page 3 that is page 4. The chips are
  // sections of the list, so they stay in reach when it is empty or has failed.
  return (
    <Screen title="Ad cards" scrolls={false}>
      <ClassifiedsList
        list={list}
        load={(which) =>
          dispatch(SearchClassifiedsSlice.actions.requestClassifieds({ page: which === 'first' ? 1 : currentPage + 1 }))
        }
        numColumns={layout === 'Une colonne' ? 1 : 2}
        classifiedsViewedSlugRecord={viewedSlug ? { [viewedSlug]: true } : undefined}
        sections={[
          { key: 'subjects', isDisplayed: true, render: () => <ChipRow>{subjects}</ChipRow> },
          { key: 'looks', isDisplayed: true, render: () => <ChipRow>{[layouts, states, flags]}</ChipRow> },
          { key: 'strip', isDisplayed: layout === 'Bandeau', render: () => strip },
        ]}
        emptyContent={{ subtitle: 'Aucune annonce', description: 'Élargissez votre recherche pour en voir plus.' }}
        endList={() => <Text style={styles.end}>Vous avez tout vu</Text>}
      />
    </Screen>
  );
}

/**
 * Returns the chosen name with the chips that change it. The names must be unique, as they serve
 * as keys and as the choice itself, and the list must not be empty.
 */
function useChoice(names: string[]) {
  const [chosen, choose] = useState(names[0]);
  const chips = names.map((name) => (
    <Chips key={name} text={name} isSelected={name === chosen} onPress={() => choose(name)} />
  ));
  return [chosen, chips] as const;
}

/**
 * A component for each flag, so that each calls the hook for its own id.
 */
function FlagChip({ name, id }: { name: string; id: NewFeaturesEnum }) {
  const dispatch = useDispatch();
  const isUsed = !!useFeatureFlag(id)?.isUsed;
  // Writes the opposite of what is in force now. A flag that isn't known counts as off, so the
  // first press turns it on.
  const toggle = () => dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: id, value: !isUsed }));
  return <Chips text={name} isSelected={isUsed} onPress={toggle} />;
}

/**
 * Scrolls sideways, since a row may hold more chips than the screen is wide.
 */
const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  chips: { gap: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
  end: { color: COLORS.NEUTRAL_400, textAlign: 'center' },
});
