/*
 * Shows the fixed steps for paying with World Pay by QR code. It takes no props and reports
 * nothing.
 */
import { BulletLines } from './bullet-lines';

/**
 * Shown in this order, which is the order in which the customer carries them out.
 */
const lines = [
  "World Mobil veya Yapı Kredi Mobil uygulamalarında yer alan World Pay menüsünden QR Kod ile Öde'yi seçin,",
  "Açılan QR Kod okuyucu ile ödeme sayfasında bulunan TR Karekod'u okutun,",
  'Ödeme yapacağınız kartınızı veya hesabınızı seçerek alışverişinizi hızlı ve kolayca tamamlayın.',
  'Ödemeyi tamamladıktan sonra ZentraVoya’da sipariş onayı ve detayını görüntüleyebilirsiniz.',
];

export function PayWithWorld() {
  return <BulletLines lines={lines} testID="pay-with-world-info" />;
}
