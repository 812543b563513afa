/*
 * Collects a registration number whose necessity depends on where the property is. The ad's
 * location goes from the store into a policy request, and the policy that comes back to the store
 * picks one of two rule sets. The same choice is applied twice: to the form field, so that a
 * missing number can block the step, and to the sheet, so that it can't be confirmed there either.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual, useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getClassifiedTranslation as t } from '@/domain/classified/model/fields/texts';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
  RegistrationNumberPolicy,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { validatorText } from '@/forms/rules/ValidationResult';
import { URLS } from '@/links/addresses/URLS';
import { openOrTell } from '@/links/outside/openOrTell';
import { IconInformation } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PopoverText } from '@/ui/row/PopoverText';
import { StyledPopover } from '@/ui/row/StyledPopover';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { useInputRules } from '../../binding/useFormFieldContext';
import { TextInputModal } from '../../sheets/TextInputModal';
import { RecommendationStatus } from '../Card';
import { cardInput, type CardInputProps } from '../cardInput';

/**
 * Two characters of department, nine digits and two letters or digits make 13, which is also the
 * sheet's `maxLength`. "2a749529402J1" passes, since case is ignored, but "2C749529402JD" doesn't.
 */
const OPTIONAL_NUMBER: RuleSet = {
  name: 'registrationNumber',
  // It starts with the department, and those of Corsica are 2A and 2B.
  pattern: { value: /^(\d{2}|2[AB])\d{9}[A-Z\d]{2}$/i, message: () => validatorText('errorRegistrationNumberFormat') },
};
const REQUIRED_NUMBER: RuleSet = {
  ...OPTIONAL_NUMBER,
  required: () => validatorText('errorRegistrationNumberMissing'),
};

/**
 * Returns one of two constants, so the rules keep their identity from render to render until the
 * policy changes.
 */
const rulesFor = (isRequired?: boolean) => (isRequired ? REQUIRED_NUMBER : OPTIONAL_NUMBER);

/**
 * Builds a new object on each call, so it must be read with `shallowEqual`. Otherwise any change
 * in the store would give a new `town` and send the request again. Missing parts become empty
 * strings.
 */
function selectLocationInformation(state: RootState) {
  const { city, postalCode, countryCode } = ClassifiedCreationSelectors.location(state) ?? {};
  return { city: city ?? '', postalCode: postalCode ?? '', countryCode: countryCode ?? '' };
}

/** Asks whether the town of the ad demands a number, and holds the step to the answer. */
export function RegistrationNumberCardInput(props: CardInputProps<string>) {
  const dispatch = useDispatch();
  const town = useTypedSelector(selectLocationInformation, shallowEqual);
  useEffect(() => {
    // With no part of the location known there is nothing to ask about; a country alone is enough.
    if (Object.values(town).some(Boolean))
      dispatch(ClassifiedCreationSlice.actions.registrationNumberPolicyRequest(town));
  }, [town, dispatch]);

  const policy = useTypedSelector(ClassifiedCreationSelectors.registrationNumberPolicy);
  // Until the policy says REQUIRED, the number counts as optional, also while the answer is
  // awaited.
  const isRequired = policy === RegistrationNumberPolicy.REQUIRED;
  useInputRules(rulesFor(isRequired));

  return <NumberCard {...props} isRequired={isRequired} />;
}

const NumberCard = cardInput<string>({
  renderValue: ({ value }) => value || null,
  // The error is withheld from the card; the sheet shows its own when a confirmation fails.
  cardProps: () => ({
    recommendationStatus: RecommendationStatus.RECOMMENDED,
    errorMessage: undefined,
    titleRightComponent: <Explanation />,
  }),
  // `isRequired` is taken out of the props to choose the rules. The text is put in capitals when
  // handed on, because the pattern accepts small letters: "52749529402jd" leaves as
  // "52749529402JD".
  renderSheet: ({ isRequired, onChange, ...props }, ref) => (
    <TextInputModal
      {...props}
      ref={ref}
      isMultiline={false}
      returnKeyType="done"
      maxLength={13}
      placeholder={props.title}
      hint={t('registrationNumberHint')}
      rules={rulesFor(isRequired)}
      onChange={(text) => onChange(text.toUpperCase())}
    />
  ),
});

function Explanation() {
  const seeMore = t('registrationNumberExplanationSeeMore');
  return (
    <StyledPopover
      from={
        <TouchableOpacity aria-label={seeMore} hitSlop={METRICS.SPACING_16}>
          <IconInformation size={16} color={COLORS.GREY_3} />
        </TouchableOpacity>
      }
    >
      <PopoverText>{t('registrationNumberExplanation')}</PopoverText>
      <TouchableOpacity
        role="link"
        hitSlop={METRICS.SPACING_8}
        onPress={() => openOrTell(URLS.FURNISHED_TOURIST_RENTALS)}
      >
        <Text size="tiny" fontWeight={700} style={styles.link}>
          {seeMore}
        </Text>
      </TouchableOpacity>
    </StyledPopover>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: METRICS.SPACING_8, color: COLORS.WHITE, textDecorationLine: 'underline' },
});
