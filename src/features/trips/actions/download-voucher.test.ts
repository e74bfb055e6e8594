import { device } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import { downloads } from '@/platform/downloads';

import { downloadVoucher } from './download-voucher';

jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn() }));

const ask = jest.spyOn(downloads, 'askPermission');
const save = jest.spyOn(downloads, 'save');
const address = 'https://agency.example/voucher.pdf';

beforeEach(() => {
  ask.mockResolvedValue(true);
  save.mockResolvedValue();
});

test.each([
  ['13', 0],
  ['12', 1],
  ['8.1.0', 1],
])('Android %s is asked %s times for its storage', async (osVersion, times) => {
  jest.replaceProperty(device, 'osVersion', osVersion);
  await downloadVoucher(address);
  expect(ask).toHaveBeenCalledTimes(times);
  const fileName = expect.stringMatching(/^rezervasyon-belgesi-\d{13}\.pdf$/);
  expect(save.mock.calls).toEqual([[{ address, fileName, description: 'İndiriliyor...' }]]);
  expect(showDialog).toHaveBeenCalledWith('Başarılı', 'Dosya başarıyla indirildi.');
});

test('who says no gets no file, and hears why', async () => {
  jest.replaceProperty(device, 'osVersion', '12');
  ask.mockResolvedValue(false);
  await downloadVoucher(address);
  expect(save).not.toHaveBeenCalled();
  expect(showDialog).toHaveBeenCalledWith('İzin Reddedildi', 'Dosyaları indirmek için depolama izni gereklidir.');
});

test('a file that does not arrive is no success', async () => {
  save.mockRejectedValue(new Error('offline'));
  await downloadVoucher(address);
  expect(jest.mocked(showDialog).mock.calls).toEqual([['Hata', 'Dosya indirilemedi. Lütfen tekrar deneyin.']]);
});
