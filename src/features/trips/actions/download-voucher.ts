import { device } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import { downloads } from '@/platform/downloads';

/** From this version on Android lets every app save its downloads. */
const FREE_SINCE = 13;

const storageText = 'Dosyaları indirmek için depolama izni gereklidir.';
const permissionWords = {
  title: 'Depolama İzni',
  message: storageText,
  buttonNeutral: 'Daha Sonra Sor',
  buttonNegative: 'İptal',
  buttonPositive: 'Tamam',
};

const mayDownload = async () =>
  // "8.1.0" is no number, but an old version.
  Number(device.osVersion) >= FREE_SINCE || (await downloads.askPermission(permissionWords));

/** Saves a voucher among the phone's downloads, each time under a name of its own, and shows the outcome. */
export async function downloadVoucher(address = '') {
  try {
    if (!(await mayDownload())) return showDialog('İzin Reddedildi', storageText);
    await downloads.save({
      address,
      fileName: `rezervasyon-belgesi-${Date.now()}.pdf`,
      description: 'İndiriliyor...',
    });
    showDialog('Başarılı', 'Dosya başarıyla indirildi.');
  } catch {
    showDialog('Hata', 'Dosya indirilemedi. Lütfen tekrar deneyin.');
  }
}
