import type { PayloadAction } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { isGone } from '@/domain/classified/tasks/details/adDetails';
import type { PlatformClient } from '@/services/platform/platformClient';
import { vacationFailureText } from '@/services/vacation/vacationFailureText';
import { normalizeRlxClassifiedResponse } from '../model/rental/normalizeRlxClassified';
import { ClassifiedsSelectors, ClassifiedsSlice } from '../store/rlx/ClassifiedsSlice';
import { EquipmentsSlice } from '../store/rlx/EquipmentsSlice';

const { getClassifiedSuccess, getClassifiedFailed, getFavoriteSuccess } = ClassifiedsSlice.actions;
const { fetchEquipmentsSuccess, fetchEquipmentsFailed } = EquipmentsSlice.actions;

export function* getClassified(platform: PlatformClient, { payload: id }: PayloadAction<string>) {
  const failure = (problem?: Problem, status?: number) =>
    getClassifiedFailed({ id, error: vacationFailureText(problem, status), isNotFound: isGone(status) });
  yield* ask(() => platform.getVacationClassified(id), {
    failure,
    // It is kept under its id: one that isn't the requested id would leave the request waiting for ever.
    success: (ad) => (ad.id ? getClassifiedSuccess({ ...normalizeRlxClassifiedResponse(ad), id }) : failure()),
  });

  // The vacation service tells neither bookmarks nor the currency, and a rental reached by a link has had no card that did.
  const rental = yield* select((state) => ClassifiedsSelectors.selectItemById(state, id));
  if (!rental || (rental.isFavorite !== undefined && rental.currency)) return;
  yield* ask(() => platform.getNewClassified({ uuid: id }), {
    needsBody: true,
    success: ({ favorite, currency }) => getFavoriteSuccess({ id, isFavorite: !!favorite, currency }),
    failure: () => [],
  });
}

export function* getEquipments(platform: PlatformClient, { payload: id }: PayloadAction<string>) {
  yield* ask(() => platform.getEquipments(id), {
    // A group may hold nothing.
    success: (groups) => fetchEquipmentsSuccess({ id, equipments: groups.filter(({ equipments }) => equipments) }),
    failure: (problem, status) => fetchEquipmentsFailed({ id, error: vacationFailureText(problem, status) }),
  });
}
