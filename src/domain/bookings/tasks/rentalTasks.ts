import type { PayloadAction } from '@reduxjs/toolkit';
import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { vacationFailureText } from '@/services/vacation/vacationFailureText';
import { normalizeRlxClassifiedResponse } from '../model/rental/normalizeRlxClassified';
import { ClassifiedsSlice } from '../store/rlx/ClassifiedsSlice';
import { EquipmentsSlice } from '../store/rlx/EquipmentsSlice';

const { getClassifiedSuccess, getClassifiedFailed } = ClassifiedsSlice.actions;
const { fetchEquipmentsSuccess, fetchEquipmentsFailed } = EquipmentsSlice.actions;

export function* getClassified(platform: PlatformClient, { payload: id }: PayloadAction<string>) {
  yield* ask(() => platform.getVacationClassified(id), {
    success: (ad) => getClassifiedSuccess(normalizeRlxClassifiedResponse(ad)),
    failure: (problem, status) =>
      getClassifiedFailed({ id, error: vacationFailureText(problem, status), isNotFound: status === 404 }),
  });
}

export function* getEquipments(platform: PlatformClient, { payload: id }: PayloadAction<string>) {
  yield* ask(() => platform.getEquipments(id), {
    success: (equipments) => fetchEquipmentsSuccess({ id, equipments }),
    failure: (problem, status) => fetchEquipmentsFailed({ id, error: vacationFailureText(problem, status) }),
  });
}
