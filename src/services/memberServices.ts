import { call, put } from 'typed-redux-saga';
import { init } from './realtime/init';
import { RealtimeMessagingService } from './realtime/RealtimeMessagingService';
import { vacationApi } from './vacation/vacationApi';

// The socket and the cached queries belong to one member: neither may serve the next.

export function* openMemberServices() {
  yield* put(vacationApi.util.resetApiState());
  yield* call(init);
}

export function* closeMemberServices() {
  yield* call(RealtimeMessagingService.destroy);
  // The logout has emptied the cache already. This drops the queries that are still on their way.
  yield* put(vacationApi.util.resetApiState());
}
