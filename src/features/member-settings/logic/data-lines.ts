import { formatDate } from '@/components/dates';
import { readBirthDate } from '@/core/helpers/birth-dates';
import { shownPhone } from '@/core/helpers/phone';
import type { Address } from '@/core/helpers/places';

import type { MemberData } from './member-data';
import { genderOf } from './personal-form';

export interface DataLine {
  title: string;
  placeholder: string;
  value?: string;
  isLong?: boolean;
}

export function personalLines(data: MemberData): DataLine[] {
  const { name, surname, email, phoneNumber, idCardNumber, passportNumber, birthDate, gender } = data;
  return [
    { title: 'Ad*', placeholder: 'Adınızı Ekleyin', value: name },
    { title: 'Soyad*', placeholder: 'Soyadınızı Ekleyin', value: surname },
    { title: 'E-Posta*', placeholder: 'E-posta Ekleyin', value: email },
    { title: 'Telefon Numarası*', placeholder: 'Telefon Ekleyin', value: shownPhone(phoneNumber) },
    ...(idCardNumber || !passportNumber
      ? [{ title: 'T.C. Kimlik Numarası', placeholder: 'Ekleyin', value: idCardNumber }]
      : []),
    ...(passportNumber
      ? [{ title: 'Pasaport Numarası', placeholder: 'Pasaport Numarası Ekleyin', value: passportNumber }]
      : []),
    { title: 'Doğum Tarihi*', placeholder: 'Doğum Tarihi Ekleyin', value: formatDate(readBirthDate(birthDate)) },
    { title: 'Cinsiyet*', placeholder: 'Cinsiyet Ekleyin', value: genderOf(gender)?.label },
  ];
}

export const addressLines = ({ address }: MemberData, { country, city, district }: Address): DataLine[] => [
  { title: 'Ülke', placeholder: 'Ülke Ekleyin', value: country?.label },
  { title: 'Şehir', placeholder: 'Şehir Ekleyin', value: city?.label },
  { title: 'İlçe', placeholder: 'İlçe Ekleyin', value: district?.label },
  { title: 'Adres', placeholder: 'Adres Ekleyin', value: address, isLong: true },
];
