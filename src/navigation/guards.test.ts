import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Role } from '@/core/member/roles';
import { startStore } from '@test/startStore';
import { NavigationActions } from './actions';
import { Member } from './guards';

test.each<[Role | undefined, object]>([
  [undefined, { routeName: 'AUTHENTICATION_LANDING' }],
  ['VISITOR', { routeName: 'AUTHENTICATION_LANDING' }],
  ['PENDING_MEMBER', { routeName: 'PENDING_MEMBER', params: { vanity: 'lucas', transition: 'SLIDE_FROM_BOTTOM' } }],
  ['MEMBER', { routeName: 'HELP' }],
  ['ROLE_MODERATOR', { routeName: 'HELP' }],
])('a screen for members, asked for with the role %s', (role, destination) => {
  const { store } = startStore();
  if (role) store.dispatch(CurrentUserSlice.actions.updateProfile({ role, vanity: 'lucas' }));
  expect(Member(NavigationActions.navigate({ routeName: 'HELP' }))).toEqual({
    type: 'Navigation/NAVIGATE',
    ...destination,
  });
});
