// Workers run detached: one that still waits for an answer would wake up after its test file is gone, and crash the runner.
import type { SagaMiddlewareOptions, Task } from 'redux-saga';

const mockTasks = new Set<Task>();

jest.mock('redux-saga', () => {
  const real = jest.requireActual('redux-saga');
  const sagaMonitor = {
    effectResolved(_: number, result?: Partial<Task>) {
      if (typeof result?.isRunning === 'function') mockTasks.add(result as Task);
    },
  };
  return {
    ...real,
    __esModule: true,
    default: (options: SagaMiddlewareOptions) => real.default({ ...options, sagaMonitor }),
  };
});

afterAll(() => mockTasks.forEach((task) => task.cancel()));
