/*
 * A gallery page for trying the photos field on several kinds of ad. Choosing a name mounts a
 * fresh step, which obtains an ad, puts it in the creation store and only then shows the field.
 * Leaving the step resets the ad and the picture uploads, so one example doesn't leak into the
 * next.
 */
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { SelectButtonRadioGroup } from '@/forms/choice/SelectButtonGroups';
import { create } from '@/services/platform/platformClient';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { AdPictureField } from '../fields/generalFields';
import { ClassifiedCreationPicturesSlice } from './uploads/ClassifiedCreationPicturesSlice';

const platformClient = create();
const creation = ClassifiedCreationSlice.actions;
const pictures = ClassifiedCreationPicturesSlice.actions;

/**
 * The keys serve as labels and as values of the choice. `satisfies` checks the ads without
 * widening those keys, so `Name` is a union of exactly these. An ad with a slug is looked up as a
 * published one.
 */
const ADS = {
  Holidays: { category: 'vacations__rentals' },
  Flat: { category: 'realestate__rent' },
  Furniture: { category: 'home__furniture' },
  Car: { category: 'vehicles__cars' },
  'The host’s house': { category: 'realestate__sale', slug: 'maison-de-famille-avec-jardin-clos' },
} satisfies Record<string, NewClassified>;
type Name = keyof typeof ADS;
const OPTIONS = (Object.keys(ADS) as Name[]).map((value) => ({ label: value, value }));

/** A member gets a draft, or the published ad, from the server. A visitor's ad lies in the store alone. */
async function fetchAd(name: Name, isLoggedIn: boolean): Promise<NewClassified> {
  const ad: NewClassified = { type: 'offering', ...ADS[name] };
  if (!isLoggedIn) return ad;
  // The public ad is fetched just for its uuid, by which its editable record can then be
  // requested.
  const listed = ad.slug ? await platformClient.getClassified({ slug: ad.slug }) : undefined;
  // If the lookup fails or there is no slug, a draft is created instead.
  const answer = await (listed?.ok && listed.data
    ? platformClient.getNewClassified({ uuid: listed.data.uuid })
    : platformClient.createClassified(toNewClassifiedResponse(ad), ['category']));
  // A refused request falls back to the local ad, so the page still has something to show.
  return answer.ok && answer.data ? normalizeNewClassifiedResponse(answer.data) : ad;
}

export default function AdPicturesGallery() {
  const [name, setName] = useState<Name>('Holidays');
  // The key remounts the step for each name, which gives it a new form and sets `isLoaded` back to
  // false.
  return (
    <GalleryPage title="Ad pictures">
      <SelectButtonRadioGroup options={OPTIONS} value={name} onSetValue={setName} />
      <Step key={name} name={name} />
    </GalleryPage>
  );
}

/** Plays the creation flow around the card: it opens an ad. */
function Step({ name }: { name: Name }) {
  const dispatch = useDispatch();
  const form = useForm({ mode: 'onChange' });
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    // Belongs to one run of the effect. If the name or the login changes while a request is under
    // way, its late answer is ignored and can't replace the newer ad.
    let isWanted = true;
    void fetchAd(name, isLoggedIn).then((classified) => {
      if (!isWanted) return;
      dispatch(creation.getClassifiedSuccess({ classified }));
      setLoaded(true);
    });
    return () => {
      isWanted = false;
      dispatch(creation.reset());
      dispatch(pictures.reset());
    };
  }, [name, isLoggedIn, dispatch]);

  // The field waits for the ad to be in the store, because the card reads its category and type
  // there.
  return <FormProvider {...form}>{isLoaded && <AdPictureField />}</FormProvider>;
}
