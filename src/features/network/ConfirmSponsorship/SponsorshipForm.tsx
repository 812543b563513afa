import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import {
  IgnorePendingSponsorshipSelectors,
  IgnorePendingSponsorshipSlice,
  SponsorUserSelectors,
  SponsorUserSlice,
} from '@/domain/network/store/decisionSlices';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { relationDecisionProperties } from '../requests/relationDecisionProperties';
import { t } from './texts';

const MAX_LENGTH = 32;

interface Props {
  memberRelation: MemberRelation;
  limitReached: boolean;
}

/** The relationship, and the two answers. */
export function SponsorshipForm({ memberRelation, limitReached }: Props) {
  const dispatch = useDispatch();
  const { vanity, firstName } = memberRelation.relatedMember;
  const selectIsSponsoring = (state: RootState) => SponsorUserSelectors.isFetchingFor(state, vanity);
  const isSponsoring = useTypedSelector(selectIsSponsoring);
  const isIgnoring = useTypedSelector((state) => IgnorePendingSponsorshipSelectors.isFetchingFor(state, vanity));
  const isBusy = isSponsoring || isIgnoring;

  const form = useForm({
    reValidateMode: 'onSubmit',
    defaultValues: { referralLink: memberRelation.outward.relationship ?? '' },
  });
  const hasError = !!useFormState(form).errors.referralLink;

  const sponsor = submitOnce(form, selectIsSponsoring, ({ referralLink }) => {
    dispatch(SponsorUserSlice.actions.sponsorUserRequest({ vanity, link: referralLink }));
    trackQvlEvent('referral - referral linked validated', relationDecisionProperties(memberRelation));
  });

  function ignore() {
    dispatch(IgnorePendingSponsorshipSlice.actions.requestIgnorePendingSponsorship(memberRelation));
    trackQvlEvent('referral - decision button clicked', {
      ...relationDecisionProperties(memberRelation),
      response: 'ignore',
    });
  }

  const canSponsor = !isBusy && !limitReached;
  return (
    <View style={styles.form}>
      <TextField
        form={form}
        name="referralLink"
        rules={rules.referralLink}
        label={t('label', { name: firstName })}
        helpText={hasError || limitReached ? undefined : t('helpText')}
        keepsMessageRoom
        maxLength={MAX_LENGTH}
        editable={!isBusy}
        isDisabled={limitReached}
        autoCapitalize="sentences"
        returnKeyType="done"
        onChangeText={() => form.clearErrors()}
        onSubmitEditing={() => canSponsor && sponsor()}
        style={styles.field}
      />
      <FullWidthButton
        text={t('sponsorButton')}
        label={TOUCH.SPONSOR}
        isLoading={isSponsoring}
        isDisabled={!canSponsor}
        onPress={() => sponsor()}
      />
      {limitReached && (
        <Text size="small" style={styles.limit}>
          {t('sponsorshipLimitReached')}
        </Text>
      )}
      <FullWidthButton
        type="secondary"
        text={t('ignoreButton')}
        isLoading={isIgnoring}
        isDisabled={isBusy}
        onPress={ignore}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: METRICS.SPACING_12 },
  field: { marginBottom: METRICS.SPACING_8 },
  limit: { lineHeight: 20, textAlign: 'center', color: COLORS.ERROR },
});
