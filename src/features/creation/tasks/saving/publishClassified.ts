import { call, put, select } from 'typed-redux-saga';
import { isVacationRental } from '@/core/isVacationRental';
import { logger } from '@/core/logger';
import { putAll } from '@/core/putAll';
import type { FetchedClassifiedResponse, NewClassified } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { ClassifiedPublicationRemovedReason } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { keepLocalFields, PRICE_FIELDS } from '@/domain/classified/store/creation/keepLocalFields';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import {
  navigateToClassifiedCreationSuccessScreen,
  navigateToProUpsellWebview,
  navigateToTenantFeePayerSelectionScreen,
} from '@/navigation/destinations/classifiedCreation';
import { navigateToPaymentAction } from '@/navigation/destinations/classifiedManagement';
import { navigateToRLXPaymentAction } from '@/navigation/destinations/payments';
import { askAndTell, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { actionsAfterSave } from '../../store/forgetAd';
import { isPaymentDue } from '../../store/isUnfinished';
import { t } from '../../texts';
import { PUBLICATION_TOAST } from './adToasts';
import { unsavedFields, withoutChangedFields } from './backlog';
import { inTurn } from './inTurn';
import { saveAll, type Servers } from './saveField';
import { fromThisFlow, isInStore, storedAd } from './storedAd';

const creation = ClassifiedCreationSlice.actions;

/** A rental's calendar prevails over what the ad itself says of these. */
const CALENDAR_FIELDS = [...PRICE_FIELDS, 'defaultMinimumNights'];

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

/**
 * Where a publication leads. The service alone knows whether it must be paid for: what was read of a subscription or of
 * the options at the sign-in may be old, or missing.
 */
function* actionAfterPublication(
  servers: Servers,
  sentAd: NewClassified,
  answer: FetchedClassifiedResponse,
  isClassifiedCreation: boolean,
) {
  const classified = normalizeNewClassifiedResponse(answer);
  const { uuid, slug } = classified;
  const success = navigateToClassifiedCreationSuccessScreen(isClassifiedCreation);
  const title = t('classifiedPayment');
  // Or its flow, if the member comes back to it, would offer to delete an ad that is online, or to undo its update.
  const markOnline = () => [
    creation.markPastDraft({ uuid }),
    isInStore(uuid) &&
      creation.setClassifiedBackup({
        classified: keepLocalFields(classified, sentAd, CALENDAR_FIELDS),
        unsaved: unsavedFields(uuid),
      }),
  ];

  if (isVacationRental(classified)) {
    if (isPaymentDue(classified)) return navigateToRLXPaymentAction(classified, title);
    yield* putAll(markOnline());
    return success;
  }
  if (
    answer.publicationStatus?.context?.removedReason === ClassifiedPublicationRemovedReason.SUBSCRIPTION_QUOTA_REACHED
  )
    return navigateToProUpsellWebview(uuid);
  if (isPaymentDue(classified)) return navigateToPaymentAction(classified, title, { isClassifiedCreation });

  yield* putAll(markOnline());
  const hasFee = yield* call(hasTenantFee, servers, uuid);
  return hasFee ? navigateToTenantFeePayerSelectionScreen(uuid, slug, isClassifiedCreation) : success;
}

/** `isStillInFlow`: whoever has left the ad's steps meanwhile isn't led on. */
function* publish(servers: Servers, uuid: string, isClassifiedCreation: boolean, isStillInFlow: () => boolean) {
  // While this request waited, the member may have left, or an earlier one may have been answered.
  if (!(yield* storedAd(uuid)) || (yield* select(selectors.statusType)) !== 'PENDING') return;
  yield* put(withdrawFailure(PUBLICATION_TOAST));
  const isSaved = yield* saveAll(servers, uuid);
  const sentAd = yield* storedAd(uuid);
  if (!sentAd) return;
  if (!isSaved) return yield* putAll(creation.publishClassifiedError());

  let publishedAd: FetchedClassifiedResponse | undefined;
  yield* askAndTell(PUBLICATION_TOAST, () => servers.platform.publishClassified({ uuid }), {
    needsBody: true,
    success(answer) {
      publishedAd = answer;
      return actionsAfterSave(answer, answer);
    },
    failure: (error) => [isInStore(uuid) && creation.getClassifiedError({ error })],
    // On their cards.
    isShown: (error) => isInStore(uuid) && !!error?.violations?.length && !violationsOf(error).global,
  });
  if (!publishedAd) return;

  // Worked out first: the button waits for as long as the request is pending.
  const outcome = yield* actionAfterPublication(servers, sentAd, publishedAd, isClassifiedCreation);
  if (!(yield* storedAd(uuid))) return;
  const classified = withoutChangedFields(uuid, publishedAd, CALENDAR_FIELDS);
  yield* put(creation.getClassifiedSuccess({ classified }));
  if (isStillInFlow()) yield* put(outcome);
}

export function* publishClassified(
  platform: Servers['platform'],
  vacation: Servers['vacation'],
  longTermRentals: Servers['longTermRentals'],
  { payload: { isClassifiedCreation } }: ReturnType<typeof creation.publishClassifiedRequest>,
) {
  const isStillInFlow = fromThisFlow();
  const { uuid } = yield* select(selectors.item);
  const failureActions = () => [
    (!uuid || isInStore(uuid)) && creation.publishClassifiedError(),
    tellFailure(PUBLICATION_TOAST),
  ];
  try {
    if (!uuid) return yield* putAll(failureActions());
    const servers = { platform, vacation, longTermRentals };
    yield* inTurn(uuid, () => publish(servers, uuid, isClassifiedCreation, () => isStillInFlow(uuid)));
  } catch (error) {
    yield* putAll(failureActions());
    throw error;
  }
}
