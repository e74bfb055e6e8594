/** Code, name, city and country. A city with several airports has an entry for all of them first. */
const lines = `
ISTALL|İstanbul - Tüm Havalimanları|İstanbul|Türkiye
IST|İstanbul Havalimanı|İstanbul|Türkiye
SAW|Sabiha Gökçen Havalimanı|İstanbul|Türkiye
ESB|Esenboğa Havalimanı|Ankara|Türkiye
ADB|Adnan Menderes Havalimanı|İzmir|Türkiye
AYT|Antalya Havalimanı|Antalya|Türkiye
GZP|Gazipaşa Havalimanı|Antalya|Türkiye
BJV|Milas-Bodrum Havalimanı|Muğla|Türkiye
DLM|Dalaman Havalimanı|Muğla|Türkiye
COV|Çukurova Havalimanı|Adana|Türkiye
TZX|Trabzon Havalimanı|Trabzon|Türkiye
RZV|Rize-Artvin Havalimanı|Rize|Türkiye
ASR|Erkilet Havalimanı|Kayseri|Türkiye
NAV|Kapadokya Havalimanı|Nevşehir|Türkiye
GZT|Oğuzeli Havalimanı|Gaziantep|Türkiye
DIY|Diyarbakır Havalimanı|Diyarbakır|Türkiye
ERZ|Erzurum Havalimanı|Erzurum|Türkiye
VAN|Ferit Melen Havalimanı|Van|Türkiye
SZF|Çarşamba Havalimanı|Samsun|Türkiye
MQM|Mardin Havalimanı|Mardin|Türkiye
DNZ|Çardak Havalimanı|Denizli|Türkiye
ECN|Ercan Havalimanı|Lefkoşa|KKTC
BERALL|Berlin - Tüm Havalimanları|Berlin|Almanya
BER|Berlin Brandenburg Havalimanı|Berlin|Almanya
MUC|Münih Havalimanı|Münih|Almanya
FRA|Frankfurt Havalimanı|Frankfurt|Almanya
CGN|Köln Bonn Havalimanı|Köln|Almanya
LONALL|Londra - Tüm Havalimanları|Londra|İngiltere
LHR|Heathrow Havalimanı|Londra|İngiltere
STN|Stansted Havalimanı|Londra|İngiltere
PARALL|Paris - Tüm Havalimanları|Paris|Fransa
CDG|Charles de Gaulle Havalimanı|Paris|Fransa
ORY|Orly Havalimanı|Paris|Fransa
FCO|Fiumicino Havalimanı|Roma|İtalya
BCN|El Prat Havalimanı|Barselona|İspanya
AMS|Schiphol Havalimanı|Amsterdam|Hollanda
VIE|Viyana Havalimanı|Viyana|Avusturya
ATH|Atina Havalimanı|Atina|Yunanistan
GYD|Haydar Aliyev Havalimanı|Bakü|Azerbaycan
DXB|Dubai Havalimanı|Dubai|Birleşik Arap Emirlikleri`;

export const airportList = lines
  .trim()
  .split('\n')
  .map((line) => {
    const [code = '', name = '', cityName = '', countryName = ''] = line.split('|');
    return { code, name, cityName, countryName };
  });
