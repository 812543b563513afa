import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { useQvlForm } from '@/forms/binding/useQvlForm';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { ClassifiedCreationPicturesSelectors } from '../pictures/uploads/ClassifiedCreationPicturesSlice';
import { isUploading } from '../pictures/uploads/uploadStates';
import type { AdField } from '../schemas/AdCreationStep';
import { errorToast } from '../tasks/saving/heldAd';

/** Fields whose cards draw no message. */
const SILENT = ['photos', 'location', 'registrationNumber', 'openToRoomates', 'brellanNetworkNotificationEnabled'];

const ROOM_ABOVE_CARD = 30;

const keyOfField = (name: string) => `${name}ControlledField`;

export const isUploadingSelector = (state: RootState) =>
  Object.values(ClassifiedCreationPicturesSelectors.pictures(state)).some(isUploading);

/** The state of an `AdForm`, for the page that holds it and its buttons. */
export function useAdForm(fields: AdField[] = []) {
  const form = useForm({ mode: 'onChange' });
  const notifications = useQvlForm();
  const scrollView = useRef<ScrollView>(null);
  const cards = useRef<(View | null)[]>([]);

  const violations = useTypedSelector(ClassifiedCreationSelectors.violations) ?? {};
  // An address that isn't precise enough is refused under a name of its own, which the form doesn't know.
  const isAddressVague = Object.keys(violations).some((name) => name.endsWith('placeId'));
  const refused = [...Object.keys(violations), ...(isAddressVague ? ['location'] : [])].map(keyOfField);
  const firstRefused = fields.findIndex(({ displayName = '' }) =>
    refused.includes(displayName.replace(/Variant$/, '')),
  );
  const isRefusalUnseen = firstRefused < 0 && Object.keys(violations).some((name) => name !== 'global');
  const asksAddress = fields.some(({ displayName }) => displayName === keyOfField('location'));
  const isValid = form.formState.isValid && !(isAddressVague && asksAddress);

  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const untold = SILENT.map((name) => violations[name]).find(Boolean);
  useUpdate(() => {
    if (untold && isInFront) dispatch(errorToast(escapeMarkup(untold)));
  }, [untold]);

  const registerRefForInput = (position: number) => (card: View | null) => void (cards.current[position] = card);

  function scrollToCard(position: number) {
    const content = contentViewOf(scrollView.current);
    if (!content) return;
    cards.current[position]?.measureLayout(content, (_x, y, _width, height) => {
      // A hidden card changes its value too, by itself.
      if (height) scrollView.current?.scrollTo({ y: y - ROOM_ABOVE_CARD, animated: true });
    });
  }

  return {
    fields,
    form,
    isValid,
    firstRefused,
    isRefusalUnseen,
    notifications,
    scrollView,
    registerRefForInput,
    scrollToCard,
  };
}
