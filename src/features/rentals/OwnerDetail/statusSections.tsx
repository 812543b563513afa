import { StyleSheet } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { ClassifiedRentalSubscriptionSelectors as subscriptions } from '@/domain/classified/store/details/relatedRecordSlices';
import { useStatusNotice } from '@/domain/classified-sections/components/notices/useStatusNotice';
import { ClassifiedStatistics } from '@/domain/classified-sections/components/owner/ClassifiedStatisticsSection';
import { DisplayDate } from '@/domain/classified-sections/components/title/DisplayDate';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { Separator } from '../sectionLayout';

/** Where the ad stands, when there is something to say of it. */
export function WarningCard({ ad }: { ad: NewClassified }) {
  const { slug } = ad;
  const classified = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, slug));
  const subscription = useTypedSelector((state) => subscriptions.rentalSubscription(state, slug));
  const notice = useStatusNotice({ classified, newClassified: ad }, subscription);

  if (!notice) return null;
  return (
    <>
      <InfoCard {...notice} />
      <Separator />
    </>
  );
}

export const DisplayDateSection = ({ date }: { date: string }) => <DisplayDate date={date} style={styles.date} />;

export function ClassifiedStatisticsSection({ ad }: { ad: NewClassified }) {
  if (!ad.nbVisits && !ad.nbMessages) return null;
  return (
    <>
      <ClassifiedStatistics ad={ad} />
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({ date: { marginTop: METRICS.SPACING_16 } });
