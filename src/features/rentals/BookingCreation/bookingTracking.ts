import type { Booking } from '@/domain/bookings/model/booking/Booking';

/** What the steps' events say of the booking. None is recorded of one without its ad. */
export const bookingTracking = ({ uuid, classified: ad }: Booking) =>
  ad && { ad_category: ad.category, ad_id: ad.uuid, ad_slug: ad.slug, ad_type: ad.type, booking_id: uuid };
