import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '@/domain/classified/store/lists/SavedClassifiedSlice';
import { ClassifiedsList } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { IconMibbleHeart2 } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { PauseAfterRemoval } from '@/ui/list/PauseAfterRemoval';
import { IsFramedContext, ScreenFrame } from '@/ui/screen/ScreenFrame';
import { savedAdsT as t } from './texts';

const { request } = SavedClassifiedSlice.actions;

/** A tab of the favourites, or a screen of its own without a header. */
export default function SavedAdsScreen() {
  const isTab = use(IsFramedContext);
  const { top } = useSafeAreaInsets();
  const page = (
    <View style={[styles.page, !isTab && { paddingTop: top }]}>
      <SavedAds />
    </View>
  );
  return isTab ? page : <ScreenFrame>{page}</ScreenFrame>;
}

function SavedAds() {
  const dispatch = useDispatch();
  const list = useTypedSelector(savedClassifiedSelectors.paged);
  const page = useTypedSelector(savedClassifiedSelectors.currentPage) || 1;
  useEffect(() => void dispatch(request({ page: 1 })), [dispatch]);

  if (list.items?.length || list.status !== 'RESOLVED') {
    return (
      <PauseAfterRemoval ids={list.items?.map(({ uuid }) => uuid)} status={list.status}>
        <ClassifiedsList list={list} load={(which) => dispatch(request({ page: which === 'next' ? page + 1 : 1 }))} />
      </PauseAfterRemoval>
    );
  }

  return (
    <View style={styles.empty}>
      <EmptyContent
        icon={<IconMibbleHeart2 size={160} />}
        subtitle={t('emptytitle')}
        description={t('emptysubtitle')}
        isButtonDisplayed
        text={t('search')}
        label={TOUCH.FIND_CLASSIFIED}
        onPress={() => dispatch(navigateToSearchClassifiedsAction())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...PAGE_COLUMN, flex: 1 },
  empty: { flex: 1, padding: METRICS.SPACING_24 },
});
