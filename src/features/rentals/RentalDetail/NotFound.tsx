import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { NavigationActions } from '@/navigation/actions';
import { DocumentNotFound } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';
import { ClassifiedTitle } from '../ad/ClassifiedTitle';
import { SectionTitle, Separator } from '../sectionLayout';

/** In the place of a rental that its owner has withdrawn. */
export function NotFound() {
  const dispatch = useDispatch();
  return (
    <Screen
      header="bar"
      left={<TrackedBackButton />}
      footer={<FullWidthButton text={t('notFound.cta')} onPress={() => dispatch(NavigationActions.back())} />}
    >
      <Column align="center" style={styles.picture}>
        <DocumentNotFound />
      </Column>
      <Column gap={METRICS.SPACING_8}>
        <ClassifiedTitle title={t('notFound.title')} />
        <Text style={styles.text}>{t('notFound.explanation')}</Text>
      </Column>
      <Separator />
      <Column gap={METRICS.SPACING_8}>
        <SectionTitle>{t('notFound.subtitle')}</SectionTitle>
        <Text style={styles.text}>{t('notFound.insight')}</Text>
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { marginBottom: METRICS.SPACING_32 },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
