import { isVacationRental } from '@/core/isVacationRental';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedPublicationStatus, isDraft } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';

const { PAID, PENDING } = ClassifiedPaymentStatus;

/** A holiday rental is paid for before it goes online, any other ad only when the service says so. */
export const isPaymentDue = (ad: NewClassified) =>
  isVacationRental(ad) ? ad.paymentStatus !== PAID : ad.paymentStatus === PENDING;

/** Nobody else has seen the ad yet: only such a one is deleted by who gives it up. */
export const isUnfinished = (ad: NewClassified) =>
  ad.publicationStatus !== ClassifiedPublicationStatus.PUBLISHED && (isDraft(ad) || isPaymentDue(ad));
