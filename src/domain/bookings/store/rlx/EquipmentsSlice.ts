import { createSlice } from '@reduxjs/toolkit';
import { entryIn, heldIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { EquipmentGroup } from '@/services/vacation/vacationAnswers';

interface Equipments {
  byId: Record<string, { status: StatusType; items?: EquipmentGroup[]; error?: string }>;
}

const NONE: EquipmentGroup[] = [];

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
      entry.items = NONE;
    }),
    fetchEquipmentsFailed: rejected(({ error }: { id: string; error: string }) => error),
    fetchEquipmentsSuccess: resolved((entry, { equipments }: { id: string; equipments: EquipmentGroup[] }) => {
      entry.items = equipments;
    }),
  },
  selectors: {
    statusById: ({ byId }, uuid: string | undefined) => heldIn(byId, uuid)?.status,
    itemsById: ({ byId }, uuid: string | undefined) => heldIn(byId, uuid)?.items ?? NONE,
  },
});

export const EquipmentsSelectors = EquipmentsSlice.getSelectors(
  (state: { rlx: { Equipments: Equipments } }) => state.rlx.Equipments,
);
