/*
 * Holds the form's values and their defaults, and turns them with the chosen reason into the
 * payload that is sent.
 */
import { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import {
  ClassifiedDeletionType,
  type ClassifiedUnpublishedReasonService,
} from '@/domain/classified/model/statuses/unpublishing';
import type { ClassifiedContact, UnpublishPayload } from '@/domain/tenancy/store/ClassifiedRentalSlice';

export interface UnpublishValues {
  selectedTenant: ClassifiedContact | null;
  /** In days. */
  duration: number;
  service: ClassifiedUnpublishedReasonService | null;
  service_precision: string;
  comment: string;
}

export const DEFAULT_VALUES: UnpublishValues = {
  selectedTenant: null,
  duration: 10,
  service: null,
  service_precision: '',
  comment: '',
};

/**
 * An empty comment gives way to service_precision, hence the || rather than ??. A null service or
 * tenant becomes undefined, and the default 10 days are sent only for a pause.
 */
export const toUnpublishPayload = (reason: ClassifiedUnpublishedReason, values: UnpublishValues): UnpublishPayload => ({
  reason,
  comment: values.comment || values.service_precision,
  service: values.service ?? undefined,
  memberId: values.selectedTenant?.memberId,
  durationInDays: reason === ClassifiedUnpublishedReason.PAUSED ? values.duration : undefined,
  deletionType: ClassifiedDeletionType.ARCHIVE,
});
