import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { ClassifiedsList } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { useNavigation } from '@/navigation/useNavigation';
import { IconPlus } from '@/theme/icons/icons';
import { IconClassified } from '@/theme/icons/twoStateIcons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Screen } from '@/ui/screen/Screen';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { isListedFor, useCreateAdButton } from '../ownAds';
import { t } from './texts';

const { addProfileUsage, clearUserProfile, requestUserProfile } = UserProfileSlice.actions;

/** One member's ads as cards, ten at a time. */
export default function UserClassifiedsScreen() {
  const dispatch = useDispatch();
  const { vanity = '', firstName: givenName } = useNavigation<'USER_CLASSIFIEDS'>().state.params ?? {};
  const storedName = useTypedSelector((state) => UserProfileSelectors.user(state, vanity)?.item?.firstName);
  const firstName = givenName || storedName;
  const ownVanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const isOwn = vanity === ownVanity;
  const createButton = useCreateAdButton();

  const storedAds = useTypedSelector((state) => UserClassifiedsSelectors.paged(state, vanity));
  const page = useTypedSelector((state) => UserClassifiedsSelectors.classifiedItems(state, vanity)?.currentPage ?? 1);
  const list = useMemo(
    () => ({ ...storedAds, items: storedAds.items?.filter((ad) => isListedFor(ownVanity, ad)) }),
    [storedAds, ownVanity],
  );
  const load = (which: 'first' | 'next') =>
    dispatch(UserClassifiedsSlice.actions.listRequest({ vanity, page: which === 'next' ? page + 1 : 1 }));

  // The ads lie in the profile's entry, which is kept only while something uses it.
  const open = useEffectEvent(() => {
    load('first');
    dispatch(firstName ? addProfileUsage({ vanity }) : requestUserProfile({ vanity }));
  });
  useEffect(() => {
    open();
    return () => void dispatch(clearUserProfile({ vanity }));
  }, [dispatch, vanity]);

  const plus = isOwn && !!list.items?.length && (
    <TrackedTouchableOpacity
      aria-label={t('createad')}
      hitSlop={METRICS.SPACING_16}
      onPress={() => dispatch(navigateToClassifiedSelectTypeScreenAction())}
      style={styles.plus}
    >
      <IconPlus size={18} color={COLORS.BLACK} />
    </TrackedTouchableOpacity>
  );

  return (
    <Screen
      header="bar"
      title={isOwn ? t('title.mine') : firstName && t('title.theirs', { firstName })}
      right={plus}
      scrolls={false}
    >
      <ClassifiedsList
        list={list}
        load={load}
        emptyContent={{
          icon: <IconClassified size={72} color={COLORS.PAPER_1} />,
          subtitle: t('empty'),
          description: t('emptydesc'),
          isButtonDisplayed: true,
          text: t('createad'),
          ...createButton,
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ plus: { padding: METRICS.SPACING_12 } });
