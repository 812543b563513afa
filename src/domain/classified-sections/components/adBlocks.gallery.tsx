/*
 * Shows the sections of an ad together, for one sandbox ad at a time. A chip picks a slug, and
 * `Blocks` requests the ad's records, reads them back from the store and hands them to the
 * sections through two contexts: one for the ad, one for what the member can do with it. The
 * requests form a chain: the slug brings the older record, its uuid allows the newer one, and that
 * one tells whether the rental subscription is needed. The sheets share one manager, so a section
 * or a chip can open them by name.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { ClassifiedRentalSubscriptionSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { navigateToContactClassifiedWebviewAction } from '@/navigation/destinations/messaging';
import {
  navigateToImagesBoardScreenAction,
  navigateToImagesViewerScreenAction,
} from '@/navigation/destinations/pictures';
import { METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Header } from '@/ui/header/Header';
import { BackButton } from '@/ui/header/BackButton';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { useSheets } from '@/ui/sheet/useSheets';
import { Chips } from '@/ui/toggle/Chips';
import { ClassifiedAddressSection } from './address/ClassifiedAddressSection';
import { ClassifiedAdvertisingSection } from './advertising/ClassifiedAdvertisingSection';
import { ClassifiedAttributesSection } from './attributes/ClassifiedAttributesSection';
import { EnergyModal } from './attributes/EnergyModal';
import { ExtraFieldsSection } from './attributes/ExtraFieldsSection';
import { ClassifiedCalendarSection } from './ClassifiedCalendarSection';
import { ClassifiedContext } from './ClassifiedContext';
import { ClassifiedDeleteSection } from './ClassifiedDeleteSection';
import { ClassifiedDescriptionSection } from './ClassifiedDescriptionSection';
import { ClassifiedDetailContext, type ClassifiedSheet } from './ClassifiedDetailContext';
import { ContactModal } from './ContactModal';
import { ImagesCarousel } from './ImagesCarousel';
import { BottomSheetFees } from './notices/BottomSheetFees';
import { ProProfileInfoCard, WarningCard } from './notices/noticeCards';
import {
  ClassifiedAgencyNotOkSection,
  ClassifiedDiscussionSection,
  ClassifiedGuestRoomAskAvailabilitySection,
} from './notices/noticeSections';
import { ClassifiedOwnerProfileSection } from './owner/ClassifiedOwnerProfileSection';
import { ClassifiedProProfileSummarySection } from './owner/ClassifiedProProfileSummarySection';
import { ClassifiedStatisticsSection } from './owner/ClassifiedStatisticsSection';
import { ClassifiedPriceTableSection } from './price/ClassifiedPriceTableSection';
import { ClassifiedTenantFeeSection } from './price/ClassifiedTenantFeeSection';
import { ClassifiedTitleSection } from './title/ClassifiedTitleSection';

/**
 * The first action needs only a slug; the others also take the uuid that comes with the older
 * record.
 */
const { request, requestNewClassified, classifiedPriceAlertRequestList, classifiedRentalSubscriptionRequest } =
  ClassifiedDetailsSlice.actions;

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
  Anonymous: 'piano-droit-d-etude',
  'Early access': 'trois-pieces-sur-jardin-a-la-croix-rousse',
  'Fee for the owner': 'maison-de-ville-avec-patio',
  'Fee for the tenant': 'trois-pieces-avec-balcon-aux-chartrons',
  Programme: 'les-terrasses-de-la-garonne',
  Company: 'hotel-particulier-a-diviser',
  Babysitting: 'garde-a-mon-domicile-le-mercredi',
  Question: 'un-bon-accordeur-de-piano-dans-l-ouest-parisien',
  Unpaid: 'cabriolet-de-1968',
};

/**
 * The state holds the slug rather than the chip's name, so it serves both to mark the selected
 * chip and to load the ad.
 */
export default function AdBlocksGallery() {
  const [shown, setShown] = useState(SLUGS.Sale);
  // The key remounts `Blocks` at each new choice. Without it the star and any open sheet would
  // carry over from the previous ad.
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

/**
 * Loads one ad and draws it. It sends requests but reads the results only from the store, so each
 * record may be undefined at first and the drawing has to cope with that.
 */
function Blocks({ slug }: { slug: string }) {
  const dispatch = useDispatch();
  const classified = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, slug));
  const newClassified = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  const status = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, slug));
  const rentalSubscription = useTypedSelector((state) =>
    ClassifiedRentalSubscriptionSelectors.rentalSubscription(state, slug),
  );
  const member = useTypedSelector(CurrentUserSelectors.currentPerson);
  // The check on `member` matters: with nobody signed in and an owner not loaded yet, comparing
  // two undefined ids would make the ad one's own.
  const isMyClassified = !!member && newClassified?.owner?.uuid === member.id;
  // Taken out as a plain string, so the effects below run again when the uuid changes, not each
  // time the record is replaced by a fuller one.
  const uuid = classified?.uuid;
  const isOwnRental = isMyClassified && isVacationRental(newClassified);
  // `void` drops what `dispatch` returns, because React takes the return value of an effect for
  // its cleanup function.
  useEffect(() => void dispatch(request({ slug })), [dispatch, slug]);
  // Does nothing until the older record has brought its uuid, then asks for the newer record and
  // the price alerts.
  useEffect(() => {
    if (!uuid) return;
    dispatch(requestNewClassified({ slug, uuid }));
    dispatch(classifiedPriceAlertRequestList({ slug, uuid }));
  }, [dispatch, slug, uuid]);
  // Kept apart from the effect above because `isOwnRental` turns true only after the newer record
  // has arrived. In a single effect that change would send the first two requests again.
  useEffect(() => {
    if (uuid && isOwnRental) dispatch(classifiedRentalSubscriptionRequest({ slug, uuid }));
  }, [dispatch, slug, uuid, isOwnRental]);

  // A hook cannot be skipped, so an ad without a tenant pack passes 0 as its end date.
  const timer = useCountdown(classified?.tenantPack?.endDate ?? 0, 60_000);
  // The star lives only in this component: a press on it flips the value without dispatching
  // anything.
  const [isStarred, setIsStarred] = useState(false);
  // The fee sheet is not among the sheets that sections can name, so it is added here for the chip
  // at the bottom.
  const { open, bind } = useSheets<ClassifiedSheet | 'fees'>();
  // A context redraws its readers when its value is a new object. Without the memo, each render of
  // this component would redraw the sections that read it.
  const actions = useMemo(
    () => ({ isStarred, modalManager: { open }, rentalSubscription }),
    [isStarred, open, rentalSubscription],
  );
  // Memoised for the same reason; it changes only when a record or the ownership does.
  const ad = useMemo(
    () => ({ classified, newClassified, isMyClassified }),
    [classified, newClassified, isMyClassified],
  );

  // The older record alone is enough to leave the loading state: the carousel then shows the
  // thumbnail, and the sections wait for the newer record. The thumbnail also needs a picture
  // count other than zero. With 5 pictures a tap opens the viewer, with 6 the board; an undefined
  // count becomes NaN, which is not above 5, so it means the viewer. The sheets stay inside both
  // contexts so that they can read the same ad.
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
                {newClassified && (
                  <>
                    <ProProfileInfoCard />
                    <WarningCard timer={timer} />
                    <ClassifiedTitleSection onAddClassifiedToFavorite={() => setIsStarred(!isStarred)} />
                    <ClassifiedStatisticsSection />
                    <ClassifiedProProfileSummarySection />
                    <ExtraFieldsSection />
                    <ClassifiedAttributesSection />
                    <ClassifiedDescriptionSection />
                    <ClassifiedGuestRoomAskAvailabilitySection />
                    <ClassifiedPriceTableSection />
                    <ClassifiedTenantFeeSection />
                    <ClassifiedCalendarSection />
                    <ClassifiedAgencyNotOkSection />
                    <ClassifiedAddressSection displayMap />
                    <ClassifiedOwnerProfileSection />
                    <ClassifiedAdvertisingSection />
                    <ClassifiedDeleteSection />
                    <ClassifiedDiscussionSection />
                  </>
                )}
              </View>
            </ScrollView>
            <View style={[styles.chips, styles.sheets]}>
              <Chips text="Contact sheet" onPress={() => open('contact')} />
              <Chips text="Fee sheet" onPress={() => open('fees')} />
            </View>
            <ContactModal
              {...bind('contact')}
              onNavigateToMessage={() => dispatch(navigateToContactClassifiedWebviewAction({ slug }))}
            />
            <BottomSheetFees {...bind('fees')} />
            <EnergyModal energyType="dpe" {...bind('dpe')} />
            <EnergyModal energyType="ges" {...bind('ges')} />
          </ClassifiedDetailContext>
        </ClassifiedContext>
      )}
    </Loaded>
  );
}

/**
 * A scroll view grows and shrinks with its column by default; the strip turns both off to stay as
 * high as its chips.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: METRICS.SPACING_8, padding: METRICS.SPACING_8 },
  sheets: { flexDirection: 'row' },
  sections: { ...PAGE_COLUMN, paddingBottom: METRICS.SPACING_40 },
});
