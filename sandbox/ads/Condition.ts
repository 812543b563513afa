import type { Query } from '@sandbox/kit/queryOf';
import type { Member } from '../members/Member';
import type { Ad } from './Ad';

/** Makes, once for a request, the test that each ad must pass. */
export type Condition = (value: Query[string], asking: { query: Query; viewer?: Member }) => (ad: Ad) => boolean;
