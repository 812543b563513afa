import { vacationEndpoints } from '../vacation/vacationEndpoints';
import { accountEndpoints } from './endpoints/accountEndpoints';
import { adSearchEndpoints } from './endpoints/adSearchEndpoints';
import { bannerEndpoints } from './endpoints/bannerEndpoints';
import { bookingEndpoints } from './endpoints/bookingEndpoints';
import { classifiedEndpoints } from './endpoints/classifiedEndpoints';
import { contactEndpoints } from './endpoints/contactEndpoints';
import { memberEndpoints } from './endpoints/memberEndpoints';
import { membershipEndpoints } from './endpoints/membershipEndpoints';
import { messagingEndpoints } from './endpoints/messagingEndpoints';
import { notificationServiceEndpoints } from './endpoints/notificationServiceEndpoints';
import { priceAlertEndpoints } from './endpoints/priceAlertEndpoints';
import { proProfileEndpoints } from './endpoints/proProfileEndpoints';
import { referralEndpoints } from './endpoints/referralEndpoints';
import { generalEndpoints } from './generalEndpoints';

const platformClient = {
  ...generalEndpoints,
  ...accountEndpoints,
  ...adSearchEndpoints,
  ...bannerEndpoints,
  ...bookingEndpoints,
  ...classifiedEndpoints,
  ...contactEndpoints,
  ...memberEndpoints,
  ...membershipEndpoints,
  ...messagingEndpoints,
  ...notificationServiceEndpoints,
  ...priceAlertEndpoints,
  ...proProfileEndpoints,
  ...referralEndpoints,
  ...vacationEndpoints,
};

/** Every operation of the platform API, as workers are handed it. */
export type PlatformClient = typeof platformClient;

/** Always the same client: it has no address of its own, since each request reads the environment in use. */
export const create = () => platformClient;
