import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { SuggestedCategoriesSlice } from '../store/SuggestedCategoriesSlice';

const { suggestedCategoriesRequest, suggestedCategoriesSuccess, suggestedCategoriesFailure } =
  SuggestedCategoriesSlice.actions;

const found = [{ name: 'hobbies__bicycles' }, { name: 'hobbies__unheard_of' }, { name: 'vehicles' }];

test.each([
  [
    { ok: true, data: found },
    { statusType: 'RESOLVED', items: ['hobbies__bicycles', 'vehicles'] },
  ],
  [
    { ok: false, data: { message: 'Panne' } },
    { statusType: 'REJECTED', items: [], error: 'Panne' },
  ],
])('a title suggests the known categories, in the service’s order (%#)', async (answer, state) => {
  const getSuggestedCategories = jest.fn().mockResolvedValue(answer);
  const { store, actions } = startStore({ clients: { platform: { getSuggestedCategories } } });
  store.dispatch(suggestedCategoriesRequest({ title: 'Vélo de course' }));
  await untilAction(actions, suggestedCategoriesSuccess, suggestedCategoriesFailure);

  expect(getSuggestedCategories).toHaveBeenCalledWith({ q: 'Vélo de course' });
  expect(store.getState().SuggestedCategories).toMatchObject(state);
});
