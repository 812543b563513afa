import { logger } from '@/core/logger';
import { handlePageMessage, messageRow } from './handlePageMessage';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['{"type":"write","payload":{"vanity":"a","firstName":"A","isAdmin":true}}', { vanity: 'a', firstName: 'A' }],
  ['{"type":"close","payload":3}', {}],
  ['{"type":"close"}', {}],
  ['{"type":"write","payload":{"vanity":"a"}}', 'unknown'],
  ['{"type":"write","payload":{"vanity":1,"firstName":"A"}}', 'unknown'],
  ['{"type":"constructor"}', 'unknown'],
  ['null', 'unknown'],
  ['close', expect.stringContaining('SyntaxError')],
])('%s', (data, outcome) => {
  const happened = jest.fn();
  jest.spyOn(logger, 'error').mockImplementation(happened);
  jest.spyOn(logger, 'warn').mockImplementation(happened);
  handlePageMessage(
    { write: messageRow(['vanity', 'firstName'], happened), close: messageRow([], happened) },
    data,
    'unknown',
  );
  expect(happened.mock.calls).toEqual([[outcome]]);
});
