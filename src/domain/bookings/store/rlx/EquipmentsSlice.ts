import { createSlice } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { EquipmentGroup } from '@/services/vacation/vacationAnswers';

interface Equipments {
  byId: Record<string, { status: StatusType; items?: EquipmentGroup[]; error?: string }>;
}

const NO_EQUIPMENTS: EquipmentGroup[] = [];

const initialState: Equipments = { byId: {} };

const { pending, resolved, rejected } = requestAt(
  ({ byId }: Equipments, ad: string | { id: string }) => [entryIn(byId, typeof ad === 'string' ? ad : ad.id)],
  { status: 'status' },
);

/** The equipment of each rental, by category. */
export const EquipmentsSlice = createSlice({
  name: 'Equipments',
  initialState,
  reducers: {
    fetchEquipments: pending<string>((entry) => {
      entry.items = NO_EQUIPMENTS;
    }),
    fetchEquipmentsFailed: rejected(({ error }: { id: string; error: string }) => error),
    fetchEquipmentsSuccess: resolved((entry, { equipments }: { id: string; equipments: EquipmentGroup[] }) => {
      entry.items = equipments;
    }),
  },
  selectors: {
    statusById: ({ byId }, uuid: string | undefined) => findEntry(byId, uuid)?.status,
    itemsById: ({ byId }, uuid: string | undefined) => findEntry(byId, uuid)?.items ?? NO_EQUIPMENTS,
  },
});

export const EquipmentsSelectors = EquipmentsSlice.getSelectors(
  (state: { rlx: { Equipments: Equipments } }) => state.rlx.Equipments,
);
