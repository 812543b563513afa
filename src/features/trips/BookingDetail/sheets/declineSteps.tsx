import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { DeclineType } from '@/domain/bookings/model/booking/DeclineType';
import { RadioButtonGroup } from '@/forms/choice/RadioButtonGroup';
import { ModalKeyboardAwareTextInput } from '@/forms/text/ModalKeyboardAwareTextInput';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { useLanguage } from '@/i18n/useLanguage';
import { IconMibbleTristoune } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Notice } from '@/ui/sheet/Notice';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { frictionT, reasonsT } from './texts';

export function FrictionStep({ booking }: { booking: Booking }) {
  useTrackShown('vacation booking - decline friction viewed', {});
  const language = useLanguage();
  const { tenantFullname: travelerFullName, paymentSummary: price } = booking;
  const hasSuperHost = booking.classified?.hasSuperHost;
  const revenue = price ? Math.round((price.total - price.fees) * 100) / 100 : 0;

  return (
    <View style={styles.friction}>
      <Notice picture={<IconMibbleTristoune size={80} />} title={frictionT('title')}>
        <Text style={styles.sentence}>
          {travelerFullName
            ? frictionT('content.part1', { travelerFullName })
            : frictionT('content.part1_noTravelerName')}{' '}
          {!!revenue && (
            <Text fontWeight={700} style={styles.revenue}>
              {frictionT('content.part2', {
                potentialHostRevenue: formatIntlPrice(
                  revenue,
                  language,
                  booking.classified?.currency || 'EUR',
                  centsIfAny(revenue),
                ),
              })}
            </Text>
          )}
        </Text>
        <Text style={styles.sentence}>{frictionT('tip.default')}</Text>
        {typeof hasSuperHost === 'boolean' && (
          <Text style={styles.sentence}>{frictionT(hasSuperHost ? 'tip.isSuperhost' : 'tip.isNotSuperhost')}</Text>
        )}
      </Notice>
    </View>
  );
}

const REASONS = Object.values(DeclineType).filter((type) => type !== DeclineType.DEFAULT);

export interface DeclineChoices {
  declineType?: DeclineType;
  isPeriodUnavailable: boolean;
  customReason: string;
}

export function ReasonsStep(props: DeclineChoices & { onChange(change: Partial<DeclineChoices>): void }) {
  const { declineType, isPeriodUnavailable, customReason, onChange } = props;
  useTrackShown('vacation booking - decline reasons viewed', {});
  const [typeAtOpening] = useState(declineType);

  const inputs: Partial<Record<DeclineType, ReactNode>> = {
    calendar_not_up_to_date: (
      <Checkbox
        label={reasonsT('labels.setAsUnavailable')}
        iconSize={18}
        isActive={isPeriodUnavailable}
        onPress={(isTicked) => onChange({ isPeriodUnavailable: isTicked })}
        style={styles.input}
      />
    ),
    other: (
      <ModalKeyboardAwareTextInput
        label={reasonsT('labels.customReason')}
        multiline
        // On a small phone it unfolds behind the buttons: the focus brings it into sight.
        autoFocus={typeAtOpening !== 'other'}
        value={customReason}
        onChangeText={(text) => onChange({ customReason: text })}
        style={styles.input}
        RNtextInputStyle={styles.words}
      />
    ),
  };

  return (
    <Notice title={reasonsT('title')}>
      <View role="radiogroup">
        <RadioButtonGroup.Group value={declineType} onChange={(type) => onChange({ declineType: type })}>
          {REASONS.map((reason) => (
            <View key={reason}>
              <RadioButtonGroup.Button value={reason} text={reasonsT(`reason.${reason}`)} style={styles.reason} />
              {reason === declineType && inputs[reason]}
            </View>
          ))}
        </RadioButtonGroup.Group>
      </View>
    </Notice>
  );
}

const styles = StyleSheet.create({
  friction: { flexGrow: 1, justifyContent: 'center' },
  sentence: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  revenue: { color: COLORS.BRAND },
  reason: { minHeight: METRICS.GRID_44, paddingVertical: METRICS.SPACING_8 },
  input: { marginLeft: METRICS.SPACING_32, marginBottom: METRICS.SPACING_8 },
  words: { maxHeight: 124, textAlignVertical: 'top' },
});
