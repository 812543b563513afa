// Times one dispatched action, with its reducer and its worker, in three stores.
import { configureStore, createAction, createSlice, type Store } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { createStore } from '@/app/createStore';
import { features } from '@/app/features';
import { every, latest } from '@/core/bindings';
import { root } from '@/core/root';
import { createClients } from '@/services/createClients';

const ROUNDS = 15;
const ACTIONS = 5000;
const MORE_BINDINGS = 1000;

const counter = createSlice({
  name: 'counter',
  initialState: { count: 0 },
  reducers: { add: (state) => void state.count++ },
});
const idle = () => {};
const own = { slices: [counter], bindings: [every(counter.actions.add, idle)] };
const more = { bindings: Array.from({ length: MORE_BINDINGS }, (_, n) => latest(createAction(`other/${n}`), idle)) };

function smallestStore() {
  const tasks = createSagaMiddleware();
  const store = configureStore({
    reducer: { counter: counter.reducer },
    middleware: (defaults) => defaults().concat(tasks),
  });
  tasks.run(root, own.bindings, createClients());
  return store;
}

function microsecondsOf(store: Store) {
  const start = performance.now();
  for (let n = 0; n < ACTIONS; n++) store.dispatch(counter.actions.add());
  return ((performance.now() - start) * 1000) / ACTIONS;
}

const stores: Store[] = [
  smallestStore(),
  createStore([...features, own], createClients()),
  createStore([...features, own, more], createClients()),
];
// In turns, and the best round of each: neither warming up nor a busy moment favours one store.
const rounds = Array.from({ length: ROUNDS }, () => stores.map(microsecondsOf));
const [smallest, whole, longTable] = stores.map((_, index) => Math.min(...rounds.map((round) => round[index])));

const actionCost = { smallest, whole, longTable, moreBindings: MORE_BINDINGS };
export type ActionCost = typeof actionCost;
Object.assign(globalThis, { actionCost });
