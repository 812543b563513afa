import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { ProfileCardView } from '@/domain/members/components/profileCard/ProfileCardView';
import type { ConversationClassified } from '@/domain/messaging/model/Conversation';
import { ConversationClassifiedHelpers } from '@/domain/messaging/model/ConversationClassifiedHelpers';
import { oldestOf } from '@/domain/messaging/model/Thread';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { proProfileSelector, proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { IconArrowRight } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { AppImage } from '@/ui/image/AppImage';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';

function Row({ onPress, hasArrow, children }: { onPress?(): void; hasArrow: boolean; children: ReactNode }) {
  if (!onPress) return <View style={styles.row}>{children}</View>;
  return (
    <RipplePressable backgroundRippleColor={BackgroundRippleColor.GREY} onPress={onPress} style={styles.row}>
      {children}
      {hasArrow && <IconArrowRight size={METRICS.GRID_12} color={COLORS.BLACK} />}
    </RipplePressable>
  );
}

interface ProfileProps {
  conversation: StoredConversation;
  isScouting: boolean;
  isPressable: boolean;
}

export function ProfileRow({ conversation: { id, correspondant }, isScouting, isPressable }: ProfileProps) {
  const dispatch = useDispatch();
  const { uuid, firstName = '', fullName = '', isAnonymous } = correspondant;
  // The professional is the one who wrote first.
  const scoutId = useTypedSelector((state) =>
    isScouting ? oldestOf(MessagingSelectors.messagesById(state, id))?.item.from : undefined,
  );
  const proProfile = useTypedSelector((state) => proProfileSelector.profile.proProfileListItems(state, scoutId)?.[0]);

  useEffect(() => {
    if (scoutId) dispatch(proProfileSlice.actions.requestProProfileList({ memberId: scoutId }));
  }, [dispatch, scoutId]);

  function open() {
    trackQvlEvent('mini-profile - component clicked', { page: 'Messaging - Details view' });
    if (proProfile && proProfile.memberId === uuid) dispatch(navigateToProProfilePublicScreen(proProfile.id ?? ''));
    else if (!isAnonymous) dispatch(navigateToUserProfileAction(correspondant));
  }

  const person = normalizePerson({ user: { ...correspondant, lastName: fullName.replace(firstName, '').trim() } });
  return (
    <Row onPress={isPressable ? open : undefined} hasArrow={!isAnonymous}>
      <ProfileCardView cardSize="inline" person={person} mayHaveLeft />
    </Row>
  );
}

export function AdRow({ classified }: { classified: ConversationClassified }) {
  const dispatch = useDispatch();
  const priceAndAddress = [classified.price, classified.address].filter(Boolean).join(' • ');
  const open = () =>
    dispatch(navigateToClassifiedDetailAction(toClassified(ConversationClassifiedHelpers.toNewClassified(classified))));

  return (
    <Row onPress={open} hasArrow>
      <AppImage source={{ uri: classified.picture }} style={styles.picture} />
      <View style={styles.texts}>
        <Text fontWeight={600} numberOfLines={4} style={styles.title}>
          {classified.title}
        </Text>
        {!!priceAndAddress && (
          <Text size="small" style={styles.facts}>
            {priceAndAddress}
          </Text>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_24,
  },
  picture: { width: METRICS.GRID_48, height: METRICS.GRID_48, borderRadius: 4, backgroundColor: COLORS.GREY_1 },
  texts: { flex: 1, gap: METRICS.SPACING_2 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  facts: { color: COLORS.GREY_3 },
});
