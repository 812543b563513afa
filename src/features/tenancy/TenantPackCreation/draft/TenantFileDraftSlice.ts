import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isDeepEqual } from '@/core/isDeepEqual';
import { TENANT_TYPE, type TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { tenantsOf, type TENANT_RELATION, type TenantProfile } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { mergeStoredPersons } from './mergeStoredPersons';
import {
  isBeingCreated,
  isGuarantor,
  toPersonDraft,
  type Identity,
  type PersonDraft,
  type RevenueDraft,
} from './PersonDraft';

interface Draft {
  /** Names the opening of the steps that the draft was last started for. */
  visit?: string;
  persons: PersonDraft[];
  tenantsRelation?: TENANT_RELATION;
  storedRelation?: TENANT_RELATION;
  isRelationUnsaved?: boolean;
  nbKeys: number;
}

type PersonAction<Fields = unknown> = PayloadAction<{ key: string } & Fields>;

const fileActions = TenantProfileSlice.actions;
const initialState: Draft = { persons: [], nbKeys: 0 };
const BLANK_GUARANTOR: TenantPerson = {
  personType: TENANT_TYPE.GUARANTOR,
  firstName: '',
  lastName: '',
  email: '',
  revenues: [],
};

const newKey = (draft: Draft) => `new ${++draft.nbKeys}`;
const findPerson = ({ persons }: Draft, key: string) => persons.find((entry) => entry.key === key);
const addPerson = (draft: Draft, person: TenantPerson) => void draft.persons.push(toPersonDraft(newKey(draft), person));
const deletePerson = (draft: Draft, entry: PersonDraft) => void draft.persons.splice(draft.persons.indexOf(entry), 1);
function allowRetries({ persons }: Draft) {
  for (const entry of persons) entry.isRefused = false;
}
const withoutRemoved = (persons: PersonDraft[]) => persons.filter(({ isRemoved }) => !isRemoved);

function fillFromFile(draft: Draft, stored: TenantProfile) {
  draft.persons = mergeStoredPersons(draft.persons, [...tenantsOf(stored), ...(stored.guarantors ?? [])]);
  draft.storedRelation = stored.tenantRelationship;
  if (!draft.isRelationUnsaved) draft.tenantsRelation = stored.tenantRelationship;
}

const personReducer =
  <Fields>(change: (entry: PersonDraft, fields: Fields, draft: Draft) => void) =>
  (draft: Draft, { payload }: PersonAction<Fields>) => {
    const entry = findPerson(draft, payload.key);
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
    opened(draft, { payload }: PayloadAction<{ visit: string; storedFile?: TenantProfile; isFresh: boolean }>) {
      const { visit, storedFile, isFresh } = payload;
      const keepsDraft = !!draft.visit && !isFresh;
      draft.visit = visit;
      if (keepsDraft) return;
      draft.persons = draft.persons.filter(isBeingCreated);
      if (storedFile) fillFromFile(draft, storedFile);
    },
    refilled: (draft, { payload }: PayloadAction<TenantProfile>) => fillFromFile(draft, payload),

    tenantAdded: (draft, { payload }: PayloadAction<TenantPerson>) => addPerson(draft, payload),
    guarantorAdded(draft) {
      allowRetries(draft);
      addPerson(draft, BLANK_GUARANTOR);
    },
    refusedRetried: allowRetries,
    guaranteeShown(draft) {
      if (!withoutRemoved(draft.persons).some(isGuarantor)) addPerson(draft, BLANK_GUARANTOR);
    },
    posted(draft, { payload: { key, person } }: PersonAction<{ person: TenantPerson }>) {
      Object.assign(findPerson(draft, key)!, { known: person, isEdited: false });
    },
    removed(draft, { payload }: PersonAction) {
      const entry = findPerson(draft, payload.key);
      if (entry?.known) entry.isRemoved = true;
      else if (entry) deletePerson(draft, entry);
    },

    identityChanged: personReducer<{ changes: Partial<Identity> }>(({ identity }, { changes }) => {
      Object.assign(identity, changes);
    }),
    revenueAdded: personReducer(({ revenues }, _, draft) => revenues.push({ key: newKey(draft) })),
    revenueChanged: personReducer<{ row: string; changes: Partial<RevenueDraft> }>(({ revenues }, { row, changes }) => {
      Object.assign(revenues.find(({ key }) => key === row) ?? {}, changes);
    }),
    revenueRemoved: personReducer<{ row: string }>((entry, { row }) => {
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
      .addCase(fileActions.addTenantFailure, (draft, { payload: { tenant } }) => {
        const entry = draft.persons.find((one) => isBeingCreated(one) && isDeepEqual(one.known, tenant));
        if (!entry) return;
        if (isGuarantor(entry) && !entry.isRemoved) Object.assign(entry, { known: undefined, isRefused: true });
        else deletePerson(draft, entry);
      })
      .addCase(fileActions.removeTenantFailure, ({ persons }, { payload: { personId } }) => {
        const entry = persons.find(({ identity }) => identity.personId === personId);
        if (entry) entry.isRemoved = false;
      })
      .addCase(fileActions.updateTenantProfileRelationship, (draft, { payload }) => {
        draft.tenantsRelation = payload.tenantRelationship;
        draft.isRelationUnsaved = true;
      })
      .addCase(fileActions.updateTenantProfileRelationshipFailure, (draft) => {
        draft.tenantsRelation = draft.storedRelation;
      })
      .addCase(fileActions.updateTenantProfileRelationshipResetStatus, (draft) => {
        draft.isRelationUnsaved = false;
      }),
  selectors: {
    visit: ({ visit }) => visit,
    persons: selectPersons,
    tenantsList: createSelector([selectPersons], (persons) =>
      withoutRemoved(persons).filter((entry) => !isGuarantor(entry)),
    ),
    guarantors: createSelector([selectPersons], (persons) => withoutRemoved(persons).filter(isGuarantor)),
    tenantsRelation: ({ tenantsRelation }) => tenantsRelation,
  },
});

export const TenantFileDraftSelectors = TenantFileDraftSlice.selectors;
