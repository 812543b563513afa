import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { mergeStateDeepRight, type DeepPartial } from '@/core/merge';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { NewClassified } from '../../model/records/NewClassified';
import { isLetByWeek, nightPriceOf } from '../../model/records/nightPriceOf';
import { toClassified } from '../../model/records/toClassified';
import { violationsOf, type Violations } from '../../model/violations/violationsOf';
import { amountsIn, formerAdAfter } from './formerAdAfter';
import { keepLocalFields, PRICE_FIELDS } from './keepLocalFields';

/** Where a new ad was started, when that wasn't the publish tab. */
export const NewClassifiedSourceEnum = { PRO_PROFILE: 'pro_profile' } as const;
export type NewClassifiedSourceEnum = (typeof NewClassifiedSourceEnum)[keyof typeof NewClassifiedSourceEnum];

/** Whether the town of a vacation rental demands its registration number. */
export const RegistrationNumberPolicy = { OPTIONAL: 'optional', REQUIRED: 'required' } as const;
export type RegistrationNumberPolicy = (typeof RegistrationNumberPolicy)[keyof typeof RegistrationNumberPolicy];

type WithAttributes<Ad> = Ad & { attributes?: unknown[] };

/**
 * All answers are about the one ad that is held: their workers drop those about another, since a new ad has no uuid to
 * ask for it by.
 */
export interface ClassifiedCreation {
  item?: WithAttributes<NewClassified>;
  /** A group of fields that goes into `item` only once it is complete. */
  itemTmp?: NewClassified;
  /** The ad as it was when its edition began, or was last put online, to be written back when the member gives up. */
  initialItemBackup?: NewClassified;
  /** The fields that this edition has changed: giving it up puts back no other. */
  changed?: string[];
  /** The amounts that its price has had on this phone since then. */
  amountsHere?: number[];
  /** Paid for, or published with nothing to pay. `item` can't tell: a payment is made on a web page. */
  isPastDraft?: boolean;
  /** The member has asked to delete this draft, and it is being read. */
  isBeingDeleted?: boolean;
  /** Counts the times that the ad was read again under the open cards, which then start from it. */
  nbReadings?: number;
  /** Of the last creation, load, publication or restoration. A save shows here only when it fails. */
  statusType: StatusType;
  violations?: Violations;
  source?: NewClassifiedSourceEnum;
  registrationNumberPolicy: RegistrationNumberPolicy;
}

/** For a flow in front, whose ad the site or a second device may have changed. What was changed here stays. */
interface ReadAgainPayload {
  uuid: string;
  isClassifiedCreation: boolean;
  /** Another ad, which had taken this one's place, makes the reading due at once; another screen, only when it is old. */
  after: 'an absence' | 'another screen' | 'another ad';
}

const initialState: ClassifiedCreation = {
  statusType: 'IDLE',
  registrationNumberPolicy: RegistrationNumberPolicy.OPTIONAL,
};
const NO_AD: NewClassified = {};

const { pending, resolved } = request<ClassifiedCreation>({ clearedBy: [] });

function rejected(state: ClassifiedCreation) {
  state.statusType = 'REJECTED';
}

/** Giving the edition up goes back to this ad from now on. */
function backUp(state: ClassifiedCreation, ad?: NewClassified) {
  state.initialItemBackup = ad;
  state.changed = undefined;
  state.amountsHere = undefined;
}

/** The backup goes too: were the next ad to fail to load, quitting would write the previous one back. */
function forgetAd(state: ClassifiedCreation) {
  state.item = undefined;
  state.itemTmp = undefined;
  backUp(state);
  state.isPastDraft = undefined;
  state.isBeingDeleted = undefined;
  state.violations = undefined;
  state.source = undefined;
  state.registrationNumberPolicy = RegistrationNumberPolicy.OPTIONAL;
}

function noteChange(state: ClassifiedCreation, fields: string[]) {
  // The calendar gets a share of each new price of the week, in place of its own.
  if (state.item && isLetByWeek(state.item) && fields.some((name) => PRICE_FIELDS.includes(name)))
    state.item.defaultPricePerNight = nightPriceOf(state.item);
  if (!state.initialItemBackup) return;
  state.changed = [...new Set([...(state.changed ?? []), ...fields])];
  state.amountsHere = [...new Set([...(state.amountsHere ?? []), ...amountsIn(state.item ?? {})])];
}

function removeViolations({ violations }: ClassifiedCreation, keys: string[]) {
  if (violations) for (const key of keys) delete violations[key];
}

/** The first field of a change is the one that the member edited; the others only come with it. */
const mergeInto =
  (record: 'item' | 'itemTmp') =>
  (state: ClassifiedCreation, { payload }: PayloadAction<NewClassified>) => {
    state[record] = { ...state[record], ...payload };
    if (record === 'item') noteChange(state, Object.keys(payload));
    removeViolations(state, Object.keys(payload).slice(0, 1));
  };

/** The ad being written or edited. Each `setField` and `setFields` is also a request to save it. */
export const ClassifiedCreationSlice = createSlice({
  name: 'ClassifiedCreation',
  initialState,
  reducers: {
    createClassifiedRequest: pending<{ classified: NewClassified; source?: NewClassifiedSourceEnum }>(
      (state, { source }) => {
        forgetAd(state);
        state.source = source;
      },
    ),
    getClassifiedRequest: pending<{ classified?: Pick<NewClassified, 'uuid'> }>(forgetAd),
    getClassifiedSuccess: resolved((state, { classified }: { classified: NewClassified }) => {
      state.item = { ...state.item, ...classified };
    }),
    getClassifiedError(state, { payload }: PayloadAction<{ error?: Problem }>) {
      rejected(state);
      state.violations = { ...state.violations, ...violationsOf(payload.error) };
    },

    publishClassifiedRequest: pending<{ isClassifiedCreation: boolean }>(),
    publishClassifiedSuccess: resolved(),
    publishClassifiedError: rejected,
    markPastDraft(state, { payload }: PayloadAction<{ uuid: string }>) {
      if (state.item?.uuid !== payload.uuid) return;
      state.isPastDraft = true;
      // A payment puts the ad online as it stands here, unless its last save was lost.
      if (state.initialItemBackup && state.statusType !== 'REJECTED') backUp(state, state.item);
    },

    /** `unsaved`: what the member has changed since the servers had the ad like this. */
    setClassifiedBackup(state, { payload }: PayloadAction<{ classified: NewClassified; unsaved?: string[] }>) {
      backUp(state, payload.classified);
      if (payload.unsaved?.length) noteChange(state, payload.unsaved);
    },
    resetInitialClassifiedBackupRequest: pending(),
    resetInitialClassifiedBackupSuccess: resolved(),
    resetInitialClassifiedBackupError: rejected,

    readAgainRequest(_state, _: PayloadAction<ReadAgainPayload>) {},
    readAgainSuccess(state, { payload }: PayloadAction<{ classified: NewClassified; unsaved: string[] }>) {
      const { classified, unsaved } = payload;
      if (state.item?.uuid !== classified.uuid) return;
      state.initialItemBackup &&= formerAdAfter(classified, state.initialItemBackup, state, unsaved);
      state.item = keepLocalFields(classified, state.item ?? {}, unsaved);
      state.nbReadings = (state.nbReadings ?? 0) + 1;
    },
    /** Another ad has taken this one's place meanwhile. A request that was on its way then has nobody to end it. */
    resume: (_state, { payload }: PayloadAction<ClassifiedCreation>): ClassifiedCreation => ({
      ...payload,
      isBeingDeleted: undefined,
      statusType: 'RESOLVED',
    }),

    deleteDraftRequest(state) {
      state.isBeingDeleted = true;
    },
    /** It couldn't be read, or the member has thought better of it. */
    keepDraft(state) {
      state.isBeingDeleted = undefined;
    },

    setField: mergeInto('item'),
    /** Records merge at every depth, and a key without a value clears its field. */
    setFields(state, { payload }: PayloadAction<WithAttributes<DeepPartial<NewClassified>>>) {
      const formerAttributes = state.item?.attributes;
      state.item = mergeStateDeepRight(state.item ?? {}, payload);
      if (formerAttributes && payload.attributes) state.item.attributes = [...formerAttributes, ...payload.attributes];
      noteChange(state, Object.keys(payload));
      removeViolations(state, Object.keys(payload));
    },
    setFieldTmp: mergeInto('itemTmp'),
    clearItemTmp(state) {
      state.itemTmp = undefined;
    },
    repeatLostSaveRequest() {},

    registrationNumberPolicyRequest(_state, _: PayloadAction<Record<'city' | 'postalCode' | 'countryCode', string>>) {},
    setRegistrationNumberPolicy(state, { payload }: PayloadAction<{ policy: RegistrationNumberPolicy }>) {
      state.registrationNumberPolicy = payload.policy;
    },

    resetViolations: (state, { payload }: PayloadAction<string[]>) => removeViolations(state, payload),
    reset: () => initialState,
  },
  selectors: {
    // prettier-ignore
    ...fieldsOf<ClassifiedCreation>()(
      'statusType', 'violations', 'source', 'registrationNumberPolicy', 'changed', 'amountsHere', 'isPastDraft',
      'isBeingDeleted', 'nbReadings',
    ),
    item: ({ item }): NewClassified => item ?? NO_AD,
    itemTmp: ({ itemTmp }) => itemTmp ?? NO_AD,
    initialItemBackup: ({ initialItemBackup }) => initialItemBackup ?? NO_AD,
    itemAsClassified: createSelector(
      ({ item }: ClassifiedCreation) => item ?? NO_AD,
      (item) => toClassified(item),
    ),
    location: ({ item }) => item?.location,
  },
});

export const ClassifiedCreationSelectors = ClassifiedCreationSlice.selectors;
