import { rules } from '@/forms/rules/rules';
import * as fields from '../fields/fieldCardInputs';
import { RegistrationNumberCardInput } from '../fields/RegistrationNumberCardInput';
import { TitleCardInput } from '../fields/TitleCardInput';
import { VisibilityCardInput } from '../fields/VisibilityCardInput';
import { MapCardInput } from '../location/MapCardInput';
import { PhoneCardInput } from '../phone/PhoneCardInput';
import { SecureBookingCardInput } from '../secureBooking/SecureBookingCardInput';
import { CardSamples, sample } from './CardSamples';

const SAMPLES = [
  sample('title', TitleCardInput, {
    filled: 'Vends vélo de ville, très bon état',
    rules: rules.ClassifiedCreationTitle,
    props: () => ({ isFirstStep: true }),
  }),
  sample('description', fields.DescriptionCardInput, {
    filled: 'Cadre en aluminium, sept vitesses, révisé au printemps.\nÀ venir chercher près du canal.',
    rules: rules.ClassifiedCreationDescription,
  }),
  sample('defaultMinimumNights', fields.DefaultMinimumNightsCardInput, {
    filled: 3,
    rules: rules.ClassifiedCreationDefaultMinimumNightsRequired,
  }),
  sample('isSecureBookingActivated', SecureBookingCardInput, { filled: { isChecked: true } }),
  sample('birthday', fields.DateCardInput, {
    filled: { day: '05', month: '03', year: '1998' },
    rules: rules.ClassifiedCreationBirthday,
  }),
  sample('openToRoomates', fields.RoomatesCardInput, {
    filled: { isChecked: true },
    rules: rules.ClassifiedCreationRoomates,
  }),
  sample('location', MapCardInput, {
    filled: {
      id: 'lyon',
      name: 'Lyon',
      infos: 'France',
      provider: 'google',
      radius: 7,
      coordinate: { latitude: 45.76, longitude: 4.84 },
    },
    rules: rules.ClassifiedCreationLocation,
    props: () => ({ isEverywhereOptionEnable: false }),
  }),
  sample('registrationNumber', RegistrationNumberCardInput, { filled: '52749529402JD' }),
  sample('visibility', VisibilityCardInput, { filled: 'ALL_BUT_NETWORK', rules: rules.ClassifiedCreationVisibility }),
  sample('advantage', fields.AdvantageCardInput, { filled: 'discount', rules: rules.ClassifiedCreationAdvantage }),
  sample('phoneNumber', PhoneCardInput, {
    filled: { countryCode: '33', number: '639981234', isPhoneNumberHidden: true, isSmsNotificationEnabled: true },
    props: () => ({ isSmsNotificationOptionAvailable: true }),
  }),
  sample('openToAgencyCalls', fields.CanvassingCardInput, {
    filled: { isChecked: true },
    rules: rules.ClassifiedCreationCanvassing,
  }),
];

/** The cards that belong to one field each. */
export default function AdSheetsGallery() {
  return <CardSamples title="Sheets of an ad" samples={SAMPLES} />;
}
