import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { tellFailure } from '@/services/answers/askAndTell';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { useQvlForm } from '../binding/useQvlForm';
import { ClassifiedCreationPicturesSelectors } from '../pictures/uploads/ClassifiedCreationPicturesSlice';
import { isUploading } from '../pictures/uploads/uploadStates';
import type { AdField } from '../schemas/AdCreationStep';
import { PUBLICATION_TOAST } from '../tasks/saving/adToasts';

/** Fields whose cards draw no message. */
const FIELDS_WITHOUT_MESSAGE = ['photos', 'registrationNumber', 'openToRoomates', 'brellanNetworkNotificationEnabled'];

const ROOM_ABOVE_CARD = 30;

const fieldNameOf = ({ displayName = '' }: AdField) => displayName.replace(/ControlledField(Variant)?$/, '');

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
  const refusedNames = [...Object.keys(violations), ...(isAddressVague ? ['location'] : [])];
  const firstRefusedIndex = fields.findIndex((Field) => refusedNames.includes(fieldNameOf(Field)));
  const isRefusalHidden = firstRefusedIndex < 0 && Object.keys(violations).some((name) => name !== 'global');
  const asksAddress = fields.some((Field) => fieldNameOf(Field) === 'location');
  const isValid = form.formState.isValid && !(isAddressVague && asksAddress);

  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const untoldMessage = FIELDS_WITHOUT_MESSAGE.map((name) => violations[name]).find(Boolean);
  const lastToldMessage = useRef(untoldMessage);
  // A refusal may come while the preview covers this page.
  useEffect(() => {
    if (!isInFront || lastToldMessage.current === untoldMessage) return;
    lastToldMessage.current = untoldMessage;
    if (untoldMessage) dispatch(tellFailure({ ...PUBLICATION_TOAST, text: escapeMarkup(untoldMessage) }));
  }, [dispatch, isInFront, untoldMessage]);

  const registerRefForInput = (position: number) => (card: View | null) => void (cards.current[position] = card);

  function scrollToCard(position: number) {
    const content = contentViewOf(scrollView.current);
    if (!content) return;
    cards.current[position]?.measureLayout(content, (_x, y, _width, height) => {
      // A hidden card changes its value too, by itself.
      if (height) scrollView.current?.scrollTo({ y: y - ROOM_ABOVE_CARD, animated: true });
    });
  }

  /** Whether the ad can leave. If not, its cards say what they lack, and the page goes to the first of them. */
  async function check() {
    if (isValid || (await form.trigger())) return true;
    const errorOf = (Field: AdField) => form.getFieldState(fieldNameOf(Field)).error?.message;
    const invalidField = fields.find(errorOf);
    scrollToCard(invalidField ? fields.indexOf(invalidField) : -1);
    if (!invalidField) dispatch(tellFailure(PUBLICATION_TOAST));
    else if (FIELDS_WITHOUT_MESSAGE.includes(fieldNameOf(invalidField)))
      dispatch(tellFailure({ ...PUBLICATION_TOAST, text: errorOf(invalidField) }));
    return false;
  }

  return {
    fields,
    form,
    isValid,
    check,
    firstRefusedIndex,
    isRefusalHidden,
    notifications,
    scrollView,
    registerRefForInput,
    scrollToCard,
  };
}
