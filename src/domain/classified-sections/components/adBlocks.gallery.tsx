import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import {
  navigateToImagesBoardScreenAction,
  navigateToImagesViewerScreenAction,
} from '@/navigation/destinations/pictures';
import { METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Header } from '@/ui/header/Header';
import { BackButton } from '@/ui/header/BackButton';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { useSheets } from '@/ui/sheet/useSheets';
import { Chips } from '@/ui/toggle/Chips';
import { ClassifiedAttributesSection } from './attributes/ClassifiedAttributesSection';
import { EnergyModal } from './attributes/EnergyModal';
import { ExtraFieldsSection } from './attributes/ExtraFieldsSection';
import { ClassifiedCalendarSection } from './ClassifiedCalendarSection';
import { ClassifiedContext } from './ClassifiedContext';
import { ClassifiedDeleteSection } from './ClassifiedDeleteSection';
import { ClassifiedDetailContext, type ClassifiedSheet } from './ClassifiedDetailContext';
import { ImagesCarousel } from './ImagesCarousel';

const { request, requestNewClassified } = ClassifiedDetailsSlice.actions;

/** Ads of the sandbox. The member owns the furniture, the host the holiday rental. */
const SLUGS = {
  Sale: 'appartement-traversant-pres-du-parc',
  Rental: 'deux-pieces-meuble-sur-cour',
  Share: 'chambre-dans-une-colocation-de-trois',
  Undiagnosed: 'longere-a-renover',
  Property: 'plateau-a-amenager',
  Holidays: 'maison-de-famille-a-deux-pas-de-l-ocean',
  'Guest room': 'chambre-au-jardin-des-tilleuls',
  Job: 'assistant-ou-assistante-d-agence',
  Furniture: 'table-de-ferme-en-chene-massif',
  Car: 'break-familial-premiere-main',
  'No picture': 'baby-sitter-pour-les-sorties-d-ecole',
};

export default function AdBlocksGallery() {
  const [shown, setShown] = useState(SLUGS.Sale);
  return (
    <ScreenFrame>
      <Header title="Blocks of an ad" left={<BackButton />} />
      <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.chips}>
        {Object.entries(SLUGS).map(([name, slug]) => (
          <Chips key={name} text={name} isSelected={slug === shown} onPress={() => setShown(slug)} />
        ))}
      </ScrollView>
      <Blocks key={shown} slug={shown} />
    </ScreenFrame>
  );
}

function Blocks({ slug }: { slug: string }) {
  const dispatch = useDispatch();
  const classified = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, slug));
  const newClassified = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  const status = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, slug));
  const member = useTypedSelector(CurrentUserSelectors.currentPerson);
  const uuid = classified?.uuid;
  useEffect(() => void dispatch(request({ slug })), [dispatch, slug]);
  useEffect(() => void (uuid && dispatch(requestNewClassified({ slug, uuid }))), [dispatch, slug, uuid]);

  const { open, bind } = useSheets<ClassifiedSheet>();
  const actions = useMemo(() => ({ modalManager: { open } }), [open]);
  const isMyClassified = !!member && newClassified?.owner?.uuid === member.id;
  const ad = useMemo(
    () => ({ classified, newClassified, isMyClassified }),
    [classified, newClassified, isMyClassified],
  );

  return (
    <Loaded value={classified} status={status} missing={<LoadFailure onRetry={() => dispatch(request({ slug }))} />}>
      {({ nbImages, thumbnail }) => (
        <ClassifiedContext value={ad}>
          <ClassifiedDetailContext value={actions}>
            <ScrollView>
              <ImagesCarousel
                images={newClassified?.photos}
                defaultImage={nbImages && thumbnail ? { uri: thumbnail } : undefined}
                hasBoard={Number(nbImages) > 5}
                onNavigateToImagesBoard={(images) => dispatch(navigateToImagesBoardScreenAction({ images }))}
                onNavigateToImagesViewer={(images, initialIndex) =>
                  dispatch(navigateToImagesViewerScreenAction({ images, initialIndex }))
                }
              />
              <View testID="blocks" style={styles.sections}>
                <ExtraFieldsSection />
                <ClassifiedAttributesSection />
                <ClassifiedCalendarSection />
                <ClassifiedDeleteSection />
              </View>
            </ScrollView>
            <EnergyModal energyType="dpe" {...bind('dpe')} />
            <EnergyModal energyType="ges" {...bind('ges')} />
          </ClassifiedDetailContext>
        </ClassifiedContext>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: METRICS.SPACING_8, padding: METRICS.SPACING_8 },
  sections: { ...PAGE_COLUMN, paddingBottom: METRICS.SPACING_40 },
});
