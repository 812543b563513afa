import type { Action } from '@reduxjs/toolkit';
import { ReduxActionObserverService } from './ReduxActionObserverService';

export const observeAction = (action: Action) => ReduxActionObserverService.emit(action);
