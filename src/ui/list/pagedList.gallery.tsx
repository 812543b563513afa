import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { loadedPage, loadingPage, pagedOf, pagingOf, withPage } from '@/core/paging';
import { SampleRow } from '../gallery/SampleRow';
import { api } from '@/services/platform/api';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useEffectOnce } from '../hooks/useEffectOnce';
import { Screen } from '../screen/Screen';
import { PagedList } from './PagedList';

type Ad = { uuid: string; title: string };
type State = typeof loadedPage & { items?: Ad[]; nextPage: number; error?: string };

/** The sandbox's ads, held as a slice would hold them. */
function useAds() {
  const [state, setState] = useState<State>({ ...loadedPage, nextPage: 0 });

  async function load(which: 'first' | 'next') {
    const page = which === 'first' ? 1 : state.nextPage;
    setState((current) => ({ ...current, ...loadingPage(page), error: undefined }));
    const response = await api.get<Ad[]>('v2/ads', { page, itemsPerPage: 15, terms: 'vélo' });
    setState((current) => ({
      ...current,
      ...loadedPage,
      ...(response.ok
        ? { items: withPage(current.items, response.data ?? [], page, 'uuid'), nextPage: pagingOf(response).nextPage }
        : { error: 'Les annonces sont indisponibles' }),
    }));
  }

  return { list: pagedOf({ ...state, hasNext: state.nextPage > 0 }), load };
}

export default function PagedListGallery() {
  const { list, load } = useAds();
  const [chosenAd, setChosenAd] = useState<Ad>();
  useEffectOnce(() => load('first'));

  return (
    <Screen title="PagedList" scrolls={false}>
      <PagedList
        list={list}
        load={load}
        keyOf={(ad) => ad.uuid}
        row={(ad) => <SampleRow title={ad.title} onPress={() => setChosenAd(ad)} />}
        header={<Text style={styles.text}>Choix : {chosenAd?.title ?? 'aucun'}</Text>}
        empty={<Text style={styles.text}>Aucune annonce</Text>}
        endText="Vous avez tout vu"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: METRICS.SPACING_24, paddingVertical: METRICS.SPACING_8, color: COLORS.BLACK },
});
