import { StyleSheet } from 'react-native';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useConversationRequest } from '@/core/useConversationRequest';
import { ProfileCardView } from '@/domain/members/components/profileCard/ProfileCardView';
import { IconPhoneSecondary } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { Section } from '@/ui/screen/Section';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { useShownBooking } from '../useShownBooking';
import { messageT as t } from './texts';

const PAGES = {
  landlord: 'Vacation and booking - Landlord - My booking details',
  tenant: 'Vacation and booking - Tenant - My booking details',
};
const PHONE_HIT_SLOP = { top: METRICS.SPACING_12, bottom: METRICS.SPACING_12 };

/** The other party. Their last name and their number come with the host's approval. */
export function BookingMessageSection({ onContact }: { onContact(): void }) {
  const { contact, isContacting } = useConversationRequest();
  const { booking, isHost, isAccepted, side, otherParty, otherPhone } = useShownBooking();
  const classifiedId = booking.classified?.uuid;
  const correspondantId = booking.tenant?.uuid && booking.landlord?.uuid && otherParty?.uuid;

  return (
    <Section title={t('title')} hasSeparator>
      <Column gap={METRICS.SPACING_16}>
        {otherParty && (
          <ProfileCardView
            cardSize="small"
            person={normalizePerson({ user: otherParty })}
            isNameTruncated={!isAccepted}
            onPress={() => trackQvlEvent('mini-profile - component clicked', { page: PAGES[side] })}
          />
        )}
        <FullWidthButton
          type="secondary"
          size="medium"
          text={t(isHost && booking.tenantMessage ? 'answerMessage' : 'sendMessage')}
          isDisabled={!classifiedId || !correspondantId}
          isLoading={isContacting}
          onPress={() => correspondantId && contact({ classifiedId, correspondantId })}
        />
        {isAccepted && !!otherPhone && !!booking.classified?.slug && (
          <RipplePressable
            backgroundRippleColor={BackgroundRippleColor.WHITE}
            hitSlop={PHONE_HIT_SLOP}
            onPress={onContact}
            style={styles.phone}
          >
            <IconPhoneSecondary size={16} color={COLORS.BRAND} />
            <Text fontWeight={600} style={styles.contact}>
              {t('contact', { firstName: otherParty?.firstName })}
            </Text>
          </RipplePressable>
        )}
      </Column>
    </Section>
  );
}

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: METRICS.SPACING_8 },
  contact: { flexShrink: 1, lineHeight: 24, color: COLORS.BRAND },
});
