import { View } from 'react-native';

import { cutHtml } from '@/components/html/html-texts';
import { HtmlView } from '@/components/html/html-view';
import { premiumHotelTheme } from '@/components/themes';
import { getHotelPreliminaryForm } from '@/core/helpers/preliminary-form';

import type { Examples } from './example';

const page = { paddingHorizontal: 20 };

const contract = `
<p style="text-align: center"><b>PAKET TUR VE OTEL SATIŞ SÖZLEŞMESİ</b></p>
<p>İşbu sözleşme, <u>Acente</u> ile <u>Misafir</u> arasında aşağıdaki koşullarla kurulmuştur. Güncel koşullar için
<a href="https://example.com/kosullar">koşullar sayfasına</a> bakınız.</p>
<table border="1"><tr bgcolor="#e8f0fb"><th>İptal zamanı</th><th>Kesinti</th></tr>
<tr><td>Girişten 30 gün ve daha öncesine kadar</td><td>Yok</td></tr>
<tr><td>Girişten 29 - 8 gün önce</td><td>Toplam tutarın %35'i</td></tr>
<tr><td colspan="2"><font color="#d31600">7 günden az kala yapılan iptallerde iade yapılmaz.</font></td></tr></table>
<table><tr><th>Misafir</th><th>Doğum tarihi</th><th>Oda tipi</th><th>Pansiyon</th><th>Giriş</th><th>Çıkış</th></tr>
<tr><td rowspan="2">Ayşe Yılmaz</td><td>12.03.1985</td><td>Deniz Manzaralı Standart Oda</td><td>Ultra Her Şey Dahil</td>
<td>05.07.2027</td><td>12.07.2027</td></tr><tr><td colspan="5">Bebek yatağı istendi</td></tr></table>
<ol><li>Cayma hakkı konaklamada kullanılamaz.</li><li>Uyuşmazlıkta:<ul><li>Tüketici hakem heyeti</li>
<li>Tüketici mahkemesi</li></ul></li></ol><hr>
<p><i>Fiyat</i>: <del>12.500 TL</del> <strong>9.750 TL</strong></p><script>document.title = 'x'</script>`;

const flag = `<p>Otelin <strong>3 açık havuzu</strong>, 1 kapalı havuzu ve 6 su kaydırağı vardır. &Ccedil;ocuk havuzu
<em>10:00 - 18:00</em> aras&#305;nda a&ccedil;ıktır.</p><p>Havluları resepsiyondan <b>ücretsiz</b> alabilirsiniz.</p>`;

export const examples: Examples = {
  'A contract': () => <HtmlView html={contract} fontFamily="regular" hasOwnColors style={page} testID="contract" />,
  'With wide lines': () => (
    <HtmlView
      html={getHotelPreliminaryForm()}
      fontFamily="regular"
      lineHeight={24}
      tags={{ p: { margin: 2 } }}
      style={page}
    />
  ),
  'Cut after 90 and 120 characters': () => (
    <View style={page}>
      <HtmlView html={cutHtml(flag, 90)} />
      <HtmlView html={cutHtml(flag, 120)} />
    </View>
  ),
  'On the premium page; a badge': () => (
    <View style={[page, { backgroundColor: premiumHotelTheme.backgroundColor }]}>
      <HtmlView html={flag} color="#fff" fontFamily="regular" fontSize={12} tags={{ p: { marginBottom: 0 } }} />
      <HtmlView
        html="<p>%40'a varan</p><p><b>indirim</b></p>"
        color="#ffd166"
        fontSize={12}
        textAlign="center"
        tags={{ p: { marginBottom: 0 } }}
        style={{ width: 96 }}
      />
    </View>
  ),
  'A picture': () => (
    <HtmlView
      html='<p>Konum</p><img src="/x.png"><img src="data:image/svg+xml,%3Csvg xmlns=%22http://www.w3.org/2000/svg%22 width=%22120%22 height=%2240%22%3E%3Crect width=%22120%22 height=%2240%22 fill=%22teal%22/%3E%3C/svg%3E">'
      style={page}
    />
  ),
};
