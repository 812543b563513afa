import { logger } from '@/core/logger';
import { FileViewSelectors, FileViewSlice } from '@/domain/messaging/store/FileViewSlice';
import { fileCache, type CachePath } from '@/platform/files/fileCache';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';

jest.mock('@/platform/files/fileCache', () => ({ fileCache: {} }));

const { viewFile, viewFileSuccess, viewFileFailure } = FileViewSlice.actions;
const URL = 'https://files.example.com/a/facture';

function start() {
  const files = new Set<string>();
  const viewed: CachePath[] = [];
  Object.assign(fileCache, {
    holds: (path: CachePath) => files.has(JSON.stringify(path)),
    write: (path: CachePath) => files.add(JSON.stringify(path)),
    view: async (path: CachePath) => void viewed.push(path),
  });
  const get: jest.Mock = jest.fn(async () => ({ ok: true, status: 200, data: new ArrayBuffer(4) }));
  const { store, actions } = startStore({ clients: { bare: { get } } });

  async function view(url: string, filename?: string) {
    actions.length = 0;
    store.dispatch(viewFile({ url, filename }));
    await untilAction(actions, viewFileSuccess, viewFileFailure);
    return FileViewSelectors.viewFileStatus(store.getState(), url);
  }
  return { files, viewed, get, view, store };
}

test.each([
  [URL, '../../Library/session.json', 'session.pdf'],
  [URL, '..\\..\\Bail du 1.2 à M. Roux.pdf', 'Bail du 1.2 à M. Roux.pdf'],
  [URL, '..', 'facture.pdf'],
  [URL, 'devis.apk', 'devis.pdf'],
  [URL, 'devis.apk\0.pdf', 'devis.apk.pdf'],
  [URL, `${'🏡'.repeat(61)}.pdf`, `${'🏡'.repeat(60)}.pdf`],
  [`${URL}?signature=a/b`, '', 'facture.pdf'],
  ['https://files.example.com/a/', undefined, 'file.pdf'],
])('%s, named %s, is kept as %s', async (url, filename, name) => {
  const { view, viewed } = start();
  await view(url, filename);
  expect(viewed).toEqual([{ folder: expect.stringMatching(/^[0-9a-f]{32}$/), name }]);
});

test('a file is downloaded once, and never stands in for another of its name', async () => {
  const { view, get, files, viewed } = start();
  for (const url of [URL, URL, `${URL}-2`]) expect(await view(url, 'bail.pdf')).toBe('RESOLVED');
  expect([get.mock.calls.length, files.size, viewed.length]).toEqual([2, 2, 3]);
});

test.each([404, 204])('an answer of %d is told, leaves no file, and is asked for again', async (status) => {
  const { view, get, files, store } = start();
  get.mockResolvedValueOnce({ ok: status < 300, status });
  expect(await view(URL)).toBe('REJECTED');
  expect(files.size).toBe(0);
  expect(store.getState().Toast.messages).toMatchObject([{ text: expect.stringContaining(`code ${status}`) }]);
  expect(await view(URL)).toBe('RESOLVED');
});

test('a phone without an application for the file tells so', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  const { view, store } = start();
  fileCache.view = async () => Promise.reject(new Error('No app associated with this mime type'));
  expect(await view(URL)).toBe('RESOLVED');
  expect(store.getState().Toast.messages).toHaveLength(1);
});
