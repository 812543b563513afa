// Three stores in which one action has a reducer and a worker.
import { configureStore, createAction, createSlice } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { createStore } from '@/app/createStore';
import { features } from '@/app/features';
import { every, latest } from '@/core/bindings';
import { root } from '@/core/root';
import { createClients } from '@/services/createClients';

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

const stores = {
  smallest: smallestStore(),
  whole: createStore([...features, own], createClients()),
  longTable: createStore([...features, own, more], createClients()),
};
Object.assign(globalThis, { stores });
