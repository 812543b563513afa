import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isDeepEqual } from '@/core/isDeepEqual';
import { TENANT_TYPE, type TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { tenantsOf, type TENANT_RELATION, type TenantProfile } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import {
  isBeingCreated,
  isGuarantor,
  toPersonDraft,
  type Identity,
  type PersonDraft,
  type RevenueDraft,
} from './PersonDraft';
import { refill } from './refill';

interface Draft {
  /** Names the opening of the steps that the draft was last started for. */
  visit?: string;
  persons: PersonDraft[];
  tenantsRelation?: TENANT_RELATION;
  storedRelation?: TENANT_RELATION;
  isRelationUnsaved?: boolean;
  nbKeys: number;
}

type About<Fields = unknown> = PayloadAction<{ key: string } & Fields>;

const file = TenantProfileSlice.actions;
const initialState: Draft = { persons: [], nbKeys: 0 };
const BLANK_GUARANTOR: TenantPerson = {
  personType: TENANT_TYPE.GUARANTOR,
  firstName: '',
  lastName: '',
  email: '',
  revenues: [],
};

const newKey = (draft: Draft) => `new ${++draft.nbKeys}`;
const entryOf = ({ persons }: Draft, key: string) => persons.find((entry) => entry.key === key);
const append = (draft: Draft, person: TenantPerson) => void draft.persons.push(toPersonDraft(newKey(draft), person));
const drop = (draft: Draft, entry: PersonDraft) => void draft.persons.splice(draft.persons.indexOf(entry), 1);
function freeRefused({ persons }: Draft) {
  for (const entry of persons) entry.isRefused = false;
}
const shown = (persons: PersonDraft[]) => persons.filter(({ isRemoved }) => !isRemoved);

function fill(draft: Draft, stored: TenantProfile) {
  draft.persons = refill(draft.persons, [...tenantsOf(stored), ...(stored.guarantors ?? [])]);
  draft.storedRelation = stored.tenantRelationship;
  if (!draft.isRelationUnsaved) draft.tenantsRelation = stored.tenantRelationship;
}

const editing =
  <Fields>(change: (entry: PersonDraft, fields: Fields, draft: Draft) => void) =>
  (draft: Draft, { payload }: About<Fields>) => {
    const entry = entryOf(draft, payload.key);
    if (!entry) return;
    change(entry, payload, draft);
    entry.isEdited = true;
  };

const selectPersons = ({ persons }: Draft) => persons;

/**
 * What the steps of the tenant file show. It lies in the store, not in a form, because it outlives them: what is typed
 * while a person is being created can only be sent once their id has come.
 */
export const TenantFileDraftSlice = createSlice({
  name: 'TenantFileDraft',
  initialState,
  reducers: {
    /** Saving doesn't change the held file: until that is read again, the last visit's draft knows better. */
    opened(draft, { payload }: PayloadAction<{ visit: string; held?: TenantProfile; isFresh: boolean }>) {
      const { visit, held, isFresh } = payload;
      const isKept = !!draft.visit && !isFresh;
      draft.visit = visit;
      if (isKept) return;
      draft.persons = draft.persons.filter(isBeingCreated);
      if (held) fill(draft, held);
    },
    refilled: (draft, { payload }: PayloadAction<TenantProfile>) => fill(draft, payload),

    tenantAdded: (draft, { payload }: PayloadAction<TenantPerson>) => append(draft, payload),
    guarantorAdded(draft) {
      freeRefused(draft);
      append(draft, BLANK_GUARANTOR);
    },
    refusedRetried: freeRefused,
    guaranteeShown(draft) {
      if (!shown(draft.persons).some(isGuarantor)) append(draft, BLANK_GUARANTOR);
    },
    posted(draft, { payload: { key, person } }: About<{ person: TenantPerson }>) {
      Object.assign(entryOf(draft, key)!, { known: person, isEdited: false });
    },
    removed(draft, { payload }: About) {
      const entry = entryOf(draft, payload.key);
      if (entry?.known) entry.isRemoved = true;
      else if (entry) drop(draft, entry);
    },

    identityChanged: editing<{ changes: Partial<Identity> }>(({ identity }, { changes }) => {
      Object.assign(identity, changes);
    }),
    revenueAdded: editing(({ revenues }, _, draft) => revenues.push({ key: newKey(draft) })),
    revenueChanged: editing<{ row: string; changes: Partial<RevenueDraft> }>(({ revenues }, { row, changes }) => {
      Object.assign(revenues.find(({ key }) => key === row) ?? {}, changes);
    }),
    revenueRemoved: editing<{ row: string }>((entry, { row }) => {
      entry.revenues = entry.revenues.filter(({ key }) => key !== row);
    }),
    checked(draft, { payload: keys }: PayloadAction<string[]>) {
      for (const entry of draft.persons.filter(({ key }) => keys.includes(key))) {
        entry.isChecked = true;
        for (const row of entry.revenues) row.isChecked = true;
      }
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(file.addTenantFailure, (draft, { payload: { tenant } }) => {
        const entry = draft.persons.find((one) => isBeingCreated(one) && isDeepEqual(one.known, tenant));
        if (!entry) return;
        if (isGuarantor(entry) && !entry.isRemoved) Object.assign(entry, { known: undefined, isRefused: true });
        else drop(draft, entry);
      })
      .addCase(file.removeTenantFailure, ({ persons }, { payload: { personId } }) => {
        const entry = persons.find(({ identity }) => identity.personId === personId);
        if (entry) entry.isRemoved = false;
      })
      .addCase(file.updateTenantProfileRelationship, (draft, { payload }) => {
        draft.tenantsRelation = payload.tenantRelationship;
        draft.isRelationUnsaved = true;
      })
      .addCase(file.updateTenantProfileRelationshipFailure, (draft) => {
        draft.tenantsRelation = draft.storedRelation;
      })
      .addCase(file.updateTenantProfileRelationshipResetStatus, (draft) => {
        draft.isRelationUnsaved = false;
      }),
  selectors: {
    visit: ({ visit }) => visit,
    persons: selectPersons,
    tenantsList: createSelector([selectPersons], (persons) => shown(persons).filter((entry) => !isGuarantor(entry))),
    guarantors: createSelector([selectPersons], (persons) => shown(persons).filter(isGuarantor)),
    tenantsRelation: ({ tenantsRelation }) => tenantsRelation,
  },
});

export const TenantFileDraftSelectors = TenantFileDraftSlice.selectors;
