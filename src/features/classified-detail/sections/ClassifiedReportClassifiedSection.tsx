import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconReportSecondary } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Section } from '@/ui/screen/Section';

/** Opens a letter to the moderators, which the member completes with the reason. */
export function ClassifiedReportClassifiedSection() {
  const dispatch = useDispatch();
  const { classified, newClassified = classified, isMyClassified } = useClassifiedContext();
  const { onHandleTenantPackAction } = useClassifiedDetailContext();
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName) ?? '';
  if (isMyClassified) return null;

  const report = () =>
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.CLASSIFIED,
        defaultMessage: t('reportSection.message', { fullName, url: newClassified?.url ?? '' }),
        reportedClassifiedId: newClassified?.uuid,
      }),
    );

  return (
    <Section>
      <FullWidthButton
        type="secondary"
        size="medium"
        hasHaptic
        icon={<IconReportSecondary size={22} color={COLORS.BLACK} />}
        text={t('reportSection.report')}
        label={TOUCH.REPORT_CLASSIFIED}
        onPress={() => onHandleTenantPackAction?.(report)}
      />
    </Section>
  );
}
