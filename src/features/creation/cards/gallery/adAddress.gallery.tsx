import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import {
  getAddressPartFromGoogleLocation,
  isGoogleLocation,
  type LocationValue,
} from '@/domain/location/model/LocationValue';
import { withFormField } from '@/forms/binding/withFormField';
import { rules } from '@/forms/rules/rules';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { ClassifiedCreationRecentLocationSlice } from '../../store/ClassifiedCreationRecentLocationSlice';
import { RegistrationNumberCardInput } from '../fields/RegistrationNumberCardInput';
import { MapCardInput } from '../location/MapCardInput';
import { mapCardT } from '../location/texts';

const creation = ClassifiedCreationSlice.actions;
const save = (classified: NewClassified) => storeAccess.dispatch(creation.getClassifiedSuccess({ classified }));
const saveState = { mode: 'onChange', stateSelector: ClassifiedCreationSelectors.item, onSaveState: save } as const;

/** Plays the field, which notes the town, and the server, which wants a street. */
function saveLocation({ location }: { location?: LocationValue }) {
  if (!isGoogleLocation(location)) return save({ location });
  const [street, city, postalCode, countryCode] = ['route', 'locality', 'postal_code', 'country'].map((part) =>
    getAddressPartFromGoogleLocation(location, part),
  );
  save({ location: { ...location, city, postalCode, countryCode } });
  const violations = [{ propertyPath: 'location.placeId' }];
  if (!street) storeAccess.dispatch(creation.getClassifiedError({ error: { violations } }));
}

const LocationField = withFormField({
  name: 'location',
  component: MapCardInput,
  additionalProps: () => ({
    title: mapCardT('title'),
    icon: ClassifiedIcons.location,
    isEverywhereOptionEnable: false,
    preciseLocationRequired: true,
  }),
  options: {
    validator: () => rules.ClassifiedCreationLocation,
    saveState: { ...saveState, onSaveState: saveLocation },
  },
});

const RegistrationNumberField = withFormField({
  name: 'registrationNumber',
  component: RegistrationNumberCardInput,
  additionalProps: () => ({
    title: getClassifiedTranslation('registrationNumber'),
    icon: ClassifiedIcons.registrationNumber,
  }),
  options: { saveState },
});

/** A rental that lies in the store alone. Only for a member does the server say that Paris wants a number. */
export default function AdAddressGallery() {
  const dispatch = useDispatch();
  const form = useForm({ mode: 'onChange' });
  useEffect(() => {
    dispatch(creation.getClassifiedSuccess({ classified: { publicationStatus: 'draft' } }));
    dispatch(ClassifiedCreationRecentLocationSlice.actions.loadRecentLocationSearchesRequest());
    return () => void dispatch(creation.reset());
  }, [dispatch]);

  return (
    <GalleryPage title="Address of a rental">
      <FormProvider {...form}>
        <View>
          <LocationField />
          <RegistrationNumberField />
        </View>
      </FormProvider>
      <FullWidthButton text="Next" isDisabled={!form.formState.isValid} />
    </GalleryPage>
  );
}
