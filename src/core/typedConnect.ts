import { connect, type Connect } from 'react-redux';
import type { RootState } from './storeAccess';

/** Binds a view that takes plain props to the store. A screen that selects for itself uses `useTypedSelector`. */
export const typedConnect: Connect<RootState> = connect;
