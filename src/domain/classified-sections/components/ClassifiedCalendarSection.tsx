/*
 * Draws the part of a holiday rental's page about contact and online booking. The ad and its
 * ownership come from one context, the modal and the gate from another, and ownership decides both
 * the button and the wording of the conditions. The conditions card reads the ad itself, so it can
 * also be used outside this section.
 */
import { isVacationRental } from '@/core/isVacationRental';
import { approvalTimeOf } from '@/domain/bookings/model/booking/approvalTimeOf';
import { ConditionsText } from '@/domain/classified/components/conditions/ConditionsText';
import { cancellationConditionsT } from '@/domain/classified/components/conditions/texts';
import { elide } from '@/i18n/dates/elide';
import { formatDelay } from '@/i18n/dates/relativeTime';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from './ClassifiedContext';
import { useClassifiedDetailContext } from './ClassifiedDetailContext';
import { classifiedDetailT as t } from './texts';

/** Of a holiday rental: a visitor may ask a question, and both sides read the conditions of online booking. */
export function ClassifiedCalendarSection() {
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  const { modalManager, onHandleTenantPackAction } = useClassifiedDetailContext();
  // An owner has no button, so without online booking the section would be an empty frame. A
  // visitor still gets the button in that case, and the card alone vanishes.
  if (!isVacationRental(ad) || (isMyClassified && !ad?.isSecureBookingActivated)) return null;

  return (
    <Section style={{ gap: METRICS.SCALED.SPACING_16 }}>
      {!isMyClassified && (
        <FullWidthButton
          type="secondary"
          size="medium"
          hasHaptic
          text={t('calendarSection.contact')}
          onPress={() => onHandleTenantPackAction?.(modalManager?.open, 'contact')}
        />
      )}
      <BookingConditionsCard contentKey={isMyClassified ? 'landlordDescription' : 'tenantDescription'} />
    </Section>
  );
}

/** Nothing for an ad without online booking. */
export function BookingConditionsCard({ contentKey }: { contentKey: 'landlordDescription' | 'tenantDescription' }) {
  const { newClassified: ad } = useClassifiedContext();
  // Needed despite the check in the section above, which lets a visitor through without online
  // booking.
  if (!ad?.isSecureBookingActivated) return null;

  const approvalTime = formatDelay(approvalTimeOf(ad));
  // Elision comes after the delay is inserted, because it depends on the word that follows: in
  // French, one hour must read "d’une heure", while "de 48 heures" stays as it is.
  const text = elide(cancellationConditionsT(`${contentKey}.unknown`, { approvalTime }));
  return <InfoCard title={cancellationConditionsT('title')} textComponent={<ConditionsText>{text}</ConditionsText>} />;
}
