import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { downloads } from './index';

const mockFetch = jest.fn();
jest.mock('react-native-blob-util', () => ({
  config: jest.fn(() => ({ fetch: mockFetch })),
  fs: { dirs: { DocumentDir: '/documents' }, unlink: jest.fn() },
}));

const answered = (status: number) => Promise.resolve({ info: () => ({ status }) });
const path = '/documents/voucher.pdf';

test.each<[string, () => Promise<unknown>, boolean]>([
  ['is kept', () => answered(200), true],
  ['that is refused leaves nothing', () => answered(404), false],
  ['that breaks off leaves nothing', () => Promise.reject(new Error('offline')), false],
])("a voucher on an iPhone's way to its documents %s", async (_, answer, isKept) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  mockFetch.mockImplementation(answer);
  const saved = downloads.save({ address: 'https://agency.example/1', fileName: 'voucher.pdf', description: '' });
  expect(await saved.then(() => true).catch(() => false)).toBe(isKept);
  expect(BlobUtil.config).toHaveBeenCalledWith({ path });
  expect(jest.mocked(BlobUtil.fs.unlink).mock.calls).toEqual(isKept ? [] : [[path]]);
});
