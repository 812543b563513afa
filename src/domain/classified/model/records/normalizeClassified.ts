/*
 * Turns the service's older form of an ad into the record that lists and cards use. The served
 * fields are copied first, then converted values are laid over them, some under new names. Shared
 * flags and statuses, attributes, coordinates and the owner each go through a converter of their
 * own.
 */
import { coordinatesOf } from '@/core/coordinatesOf';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { normalizeAttributes } from '../attributes/normalizeAttributes';
import type {
  Classified,
  ClassifiedResponse,
  ExtraField,
  ExtraFieldResponse,
  RentalProposal,
  RentalProposalResponse,
} from './Classified';
import { normalizeSharedFields } from './normalizeSharedFields';

/**
 * A null entry gives an empty object, so the list keeps its length and order.
 */
const normalizeExtraField = (field: ExtraFieldResponse | null): ExtraField =>
  field ? { id: field.id, label: field.label, value: field.value, valueText: field.value_text } : {};

const normalizeExtraFields = (fields: ClassifiedResponse['extraFields']) => fields?.map(normalizeExtraField) ?? [];

/**
 * The flat fields are added beside the nested groups they are taken from. A current step of 0
 * stays 0.
 */
const normalizeRentalProposal = (proposal: RentalProposalResponse): RentalProposal => ({
  ...proposal,
  workflowSteps: proposal.workflowStep?.steps,
  workflowCurrentStep: proposal.workflowStep?.current,
  priceInfoTitle: proposal.priceInfo?.title,
  priceInfoGuarantee: proposal.priceInfo?.guarantee,
  priceInfoRentTotal: proposal.priceInfo?.rentTotal,
});

export function normalizeClassified(ad: ClassifiedResponse): Classified {
  // Emptied rather than left out: a record is merged over the one that is held, which may still have the pictures.
  const owner = ad.anonymous && ad.owner ? { ...ad.owner, picture: undefined, face: undefined } : ad.owner;
  // The order matters: what follows `...ad` replaces served values, even with undefined. Both
  // `owner` and `user` come from the blanked owner. The thumbnail and the count use `||`, so an
  // empty `imageUrl` gives way to the first image and a count of 0 to the number of images.
  return {
    ...ad,
    ...normalizeSharedFields(ad),
    ...coordinatesOf(ad),
    owner,
    user: normalizeUser(owner),
    ownerType: ad.owner_type,
    proProfileId: ad.profileId,
    attributes: normalizeAttributes(ad.attributes),
    extraFields: normalizeExtraFields(ad.extraFields),
    isInvestorEligible: ad.attributes?.isInvestorEligible,
    isStarred: ad.favorite,
    thumbnail: ad.imageUrl || ad.images?.[0]?.original,
    nbImages: ad.nbImages || ad.images?.length,
    rentalProposal: ad.adRentalProposal ? normalizeRentalProposal(ad.adRentalProposal) : undefined,
  };
}

export const normalizeClassifiedList = (ads: readonly ClassifiedResponse[]) => ads.map(normalizeClassified);
