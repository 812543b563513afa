import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { getAddressPartFromGoogleLocation, isGoogleLocation } from '@/domain/location/model/LocationValue';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { VacationsLocationField } from '../../fields/generalFields';
import { RegistrationNumberField } from '../../fields/holidayFields';
import { ClassifiedCreationRecentLocationSlice } from '../../store/ClassifiedCreationRecentLocationSlice';

const creation = ClassifiedCreationSlice.actions;

/** A rental that lies in the store alone. Only for a member does the server say that Paris wants a number. */
export default function AdAddressGallery() {
  const dispatch = useDispatch();
  const form = useForm({ mode: 'onChange' });
  // The field's default depends on the category.
  const isHeld = useTypedSelector((state) => !!ClassifiedCreationSelectors.item(state).category);
  useEffect(() => {
    dispatch(
      creation.getClassifiedSuccess({ classified: { category: 'vacations__rentals', publicationStatus: 'draft' } }),
    );
    dispatch(ClassifiedCreationRecentLocationSlice.actions.loadRecentLocationSearchesRequest());
    return () => void dispatch(creation.reset());
  }, [dispatch]);
  // Plays the server, which wants a street.
  useActionObserver(creation.setField, ({ payload: { location } }) => {
    if (!isGoogleLocation(location) || getAddressPartFromGoogleLocation(location, 'route')) return;
    dispatch(creation.getClassifiedError({ error: { violations: [{ propertyPath: 'location.placeId' }] } }));
  });

  return (
    <GalleryPage title="Address of a rental">
      <FormProvider {...form}>
        {isHeld && (
          <View>
            <VacationsLocationField />
            <RegistrationNumberField />
          </View>
        )}
      </FormProvider>
      <FullWidthButton text="Next" isDisabled={!form.formState.isValid} />
    </GalleryPage>
  );
}
