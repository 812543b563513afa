import { call, put, select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { isVacationRental } from '@/core/isVacationRental';
import { logger } from '@/core/logger';
import { putAll } from '@/core/putAll';
import { hasPayment } from '@/domain/classified/model/fields/hasPayment';
import type { FetchedClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedPublicationRemovedReason } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { hasProSubscriptionSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { ProProfileOptionsSelectors } from '@/domain/pros/store/ProProfileOptionsSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import {
  navigateToClassifiedCreationSuccessScreen,
  navigateToProUpsellWebview,
  navigateToTenantFeePayerSelectionScreen,
} from '@/navigation/destinations/classifiedCreation';
import { navigateToPaymentAction } from '@/navigation/destinations/classifiedManagement';
import { navigateToRLXPaymentAction } from '@/navigation/destinations/payments';
import { forgetDetails } from '../../store/forgetAd';
import { t } from '../../texts';
import { errorToast, heldAd, withdrawErrors } from './heldAd';
import { inTurn } from './inTurn';
import { saveAll, withoutNewer, type Servers } from './saveField';

const creation = ClassifiedCreationSlice.actions;

const failed = () => errorToast(t('errors.publishingError'));

/** The ad is online by now: whatever goes wrong here, the member is told so. */
async function hasTenantFee({ longTermRentals }: Servers, classifiedId: string) {
  if (!FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.TENANT_MATCHING_MVP)) return false;
  try {
    const answer = await longTermRentals.post<{ tenantFeeApplicable?: boolean }>(
      '/public/classifieds/{classifiedId}/tenant_fee_applicable',
      { path: { classifiedId } },
    );
    return answer.ok && !!answer.data?.tenantFeeApplicable;
  } catch (error) {
    logger.error('Classified creation saga: ', error);
    return false;
  }
}

/** Where a publication leads. */
function* outcomeOf(servers: Servers, answer: FetchedClassifiedResponse, isClassifiedCreation: boolean) {
  const classified = normalizeNewClassifiedResponse(answer);
  const { uuid, slug, paymentStatus } = classified;
  const success = navigateToClassifiedCreationSuccessScreen(isClassifiedCreation);

  if (isVacationRental(classified)) {
    const isPaid = paymentStatus === ClassifiedPaymentStatus.PAID;
    return isPaid ? success : navigateToRLXPaymentAction(classified, t('classifiedPayment'));
  }
  if (
    answer.publicationStatus?.context?.removedReason === ClassifiedPublicationRemovedReason.SUBSCRIPTION_QUOTA_REACHED
  )
    return navigateToProUpsellWebview(uuid);

  const isSubscribed = yield* select(hasProSubscriptionSelector);
  const options = yield* select(ProProfileOptionsSelectors.items);
  if (isClassifiedCreation && hasPayment(classified, isSubscribed, options))
    return navigateToPaymentAction(classified, t('classifiedPayment'), { isClassifiedCreation });

  yield* put(creation.markPastDraft({ uuid }));
  const hasFee = yield* call(hasTenantFee, servers, uuid);
  return hasFee ? navigateToTenantFeePayerSelectionScreen(uuid, slug, isClassifiedCreation) : success;
}

function* refuse(uuid: string, error?: Problem) {
  const isHeld = !!(yield* heldAd(uuid));
  const isOnCards = isHeld && !!error?.violations?.length && !violationsOf(error).global;
  yield* putAll([isHeld && creation.getClassifiedError({ error }), !isOnCards && failed()]);
}

function* publish(servers: Servers, uuid: string, isClassifiedCreation: boolean) {
  // While this request waited, the member may have left, or an earlier one may have been answered.
  if (!(yield* heldAd(uuid)) || (yield* select(selectors.statusType)) !== 'PENDING') return;
  yield* withdrawErrors();
  const isSaved = yield* saveAll(servers, uuid);
  if (!(yield* heldAd(uuid))) return;
  if (!isSaved) return yield* putAll(creation.publishClassifiedError());

  const answer = yield* call(() => servers.platform.publishClassified({ uuid }));
  if (!answer.ok || !answer.data) return yield* refuse(uuid, answer.ok ? undefined : answer.data);

  yield* put(forgetDetails(answer.data));

  // Worked out first: the button waits for as long as the request is pending.
  const outcome = yield* outcomeOf(servers, answer.data, isClassifiedCreation);
  if (!(yield* heldAd(uuid))) return;
  yield* put(creation.getClassifiedSuccess({ classified: withoutNewer(uuid, answer.data) }));
  yield* put(outcome);
}

export function* publishClassified(
  platform: Servers['platform'],
  vacation: Servers['vacation'],
  longTermRentals: Servers['longTermRentals'],
  { payload: { isClassifiedCreation } }: ReturnType<typeof creation.publishClassifiedRequest>,
) {
  try {
    const { uuid } = yield* select(selectors.item);
    if (!uuid) return yield* putAll([creation.publishClassifiedError(), failed()]);
    yield* inTurn(uuid, () => publish({ platform, vacation, longTermRentals }, uuid, isClassifiedCreation));
  } catch (error) {
    yield* putAll([creation.publishClassifiedError(), failed()]);
    throw error;
  }
}
