import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { withFormField } from '@/forms/binding/withFormField';
import { SelectButtonRadioGroup } from '@/forms/choice/SelectButtonGroups';
import { create } from '@/services/platform/platformClient';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { PicturesCardInput } from './PicturesCardInput';
import { ClassifiedCreationPicturesSlice } from './uploads/ClassifiedCreationPicturesSlice';

const platformClient = create();
const creation = ClassifiedCreationSlice.actions;
const pictures = ClassifiedCreationPicturesSlice.actions;

const ADS = {
  Holidays: { category: 'vacations__rentals' },
  Flat: { category: 'realestate__rent' },
  Furniture: { category: 'home__furniture' },
  Car: { category: 'vehicles__cars' },
  'The host’s house': { category: 'realestate__sale', slug: 'maison-de-famille-avec-jardin-clos' },
} satisfies Record<string, NewClassified>;
type Name = keyof typeof ADS;
const OPTIONS = (Object.keys(ADS) as Name[]).map((value) => ({ label: value, value }));

const PhotosField = withFormField({
  name: 'photos',
  component: PicturesCardInput,
  additionalProps: () => ({ title: getClassifiedTranslation('photos'), icon: ClassifiedIcons.photos }),
  options: {
    saveState: {
      mode: 'onChange',
      stateSelector: ClassifiedCreationSelectors.item,
      onSaveState: ({ photos }) => storeAccess.dispatch(pictures.uploadPictureRequest(photos)),
    },
  },
});

/** A member gets a draft, or the published ad, from the server. A visitor's ad lies in the store alone. */
async function fetchAd(name: Name, isLoggedIn: boolean): Promise<NewClassified> {
  const ad: NewClassified = { type: 'offering', ...ADS[name] };
  if (!isLoggedIn) return ad;
  const listed = ad.slug ? await platformClient.getClassified({ slug: ad.slug }) : undefined;
  const answer = await (listed?.ok && listed.data
    ? platformClient.getNewClassified({ uuid: listed.data.uuid })
    : platformClient.createClassified(toNewClassifiedResponse(ad), ['category']));
  return answer.ok && answer.data ? normalizeNewClassifiedResponse(answer.data) : ad;
}

export default function AdPicturesGallery() {
  const [name, setName] = useState<Name>('Holidays');
  return (
    <GalleryPage title="Ad pictures">
      <SelectButtonRadioGroup options={OPTIONS} value={name} onSetValue={setName} />
      <Step key={name} name={name} />
    </GalleryPage>
  );
}

/** Plays the creation flow around the card: it opens an ad, and saves each change. */
function Step({ name }: { name: Name }) {
  const dispatch = useDispatch();
  const form = useForm({ mode: 'onChange' });
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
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

  const lastSave = useRef<Promise<unknown>>(Promise.resolve());
  useActionObserver(creation.setField, () => {
    const ad = ClassifiedCreationSelectors.item(storeAccess.getState());
    if (ad.uuid)
      lastSave.current = lastSave.current.then(() => platformClient.updateClassified(toNewClassifiedResponse(ad)));
  });

  return <FormProvider {...form}>{isLoaded && <PhotosField />}</FormProvider>;
}
