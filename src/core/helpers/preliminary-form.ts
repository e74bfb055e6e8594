const form = `<h1>Ön Bilgilendirme Formu</h1>
<h2>Ön Bilgilendirme Teklif Formu</h2>
<p>Bu form, 6502 sayılı Tüketicinin Korunması Hakkında Kanun uyarınca, sözleşme kurulmadan önce sizi bilgilendirmek için hazırlanmıştır.</p>
<p><b>Otel-Oda Bilgileri</b><br>$HOTELNAME$<br>Otele giriş-çıkış tarihi: $CHECKIN$ - $CHECKOUT$<br>Gece Sayısı: $NIGHT_COUNT$ Gece<br>Oda Sayısı: 1<br>Oda Tipi: $ROOM_TYPE$<br>Pansiyon Türü: $MEAL_TYPE$<br>$PRICE$ (Vergiler Dahil)</p>
<p><b>Kişi Bilgileri</b><br>$CUSTOMERS$</p>
<p><b>Önemli Bilgiler</b><br>$ROOM_PROPERTIES$</p>
<p><b>Rezervasyon ve İrtibat Bilgileri</b><br>$CONTACT_NAME$<br>$CONTACT_EMAIL$<br>$CONTACT_TCKN$<br>$CONTACT_ADDRESS$</p>
<p><b>Toplam</b><br>$PRICE$<br>$PAYMENTTYPE$</p>
<p>Fiyatlar, seçilen tarihler ve kişi sayısı için geçerlidir; rezervasyon tamamlanana kadar değişebilir.</p>
<p><b>Konum ve Aktivite Bilgileri</b><br>$LOCATION_INFORMATION$</p>
<p><b>Konsept ve Hizmet Bilgileri</b><br>$CONCEPT_INFORMATION$</p>
<ol>
<li>Bu form bir tekliftir; sözleşme, ödemenin onaylanmasıyla kurulur.</li>
<li>Otele giriş ve çıkış saatlerini tesis belirler.</li>
<li>Konaklama hizmetlerinde cayma hakkı, Mesafeli Sözleşmeler Yönetmeliği uyarınca kullanılamaz.</li>
<li>İptal ve değişiklik talepleri, satış sözleşmesindeki koşullara göre sonuçlandırılır.</li>
<li>Uyuşmazlıklarda tüketici hakem heyetleri ve tüketici mahkemeleri yetkilidir.</li>
</ol>`;

/** The names between dollar signs stand for values; whoever puts them in must escape them for HTML. */
export function getHotelPreliminaryForm(): string {
  return form;
}
