/*
 * Gathers what is told about the agency: cards for customer relations, for the sales channels and
 * for the head office, and the position of that office. Numbers, addresses and the legal name come
 * from the settings, while titles and opening hours are written here. The lists are put together
 * once, when the module is loaded, so a setting that changed later would not reach them.
 */
import { settings } from '@/core/settings';
import type { IconName } from '@/icons/feature-table';

/** Information about the agency: a title with its lines, each a label and a value. */
export interface Information {
  icon: IconName;
  iconSize?: [width: number, height: number];
  title: string;
  lines: [label: string, value: string][];
  note?: string;
}

/**
 * Stands in both customerRelations and salesChannels as the same object, so a change to it shows
 * in both.
 */
const reachLines: Information = {
  icon: 'comment',
  title: 'İletişim Bilgileri',
  lines: [
    ['E-posta:', settings.CUSTOMER_RELATIONS_EMAIL],
    ['Telefon:', settings.SWITCHBOARD_NUMBER],
    ['Fax:', settings.FAX_NUMBER],
  ],
};

export const customerRelations: Information[] = [
  {
    icon: 'clock',
    title: 'Çalışma Saatleri',
    lines: [
      ['Hafta içi ve Cumartesi:', '09.00 - 18.00'],
      ['Pazar:', '10.00 - 17.00'],
    ],
  },
  reachLines,
  {
    icon: 'call-center',
    title: 'Satış Sonrası Destek Hattı',
    lines: [['Telefon:', settings.AFTER_SALES_NUMBER]],
    note: 'Bu hattan sadece varolan rezervasyonlar ile ilgili iptal/değişiklik işlemleri gerçekleştirilebilmektedir.',
  },
];

export const salesChannels: Information[] = [
  {
    icon: 'clock',
    title: 'Çalışma Saatleri',
    lines: [
      ['Hafta içi:', '09.00 - 20.00'],
      ['Cumartesi:', '09.00 - 20.00'],
      ['Pazar:', '09.00 - 18.00'],
    ],
  },
  reachLines,
  { icon: 'call-center', title: 'Çağrı Merkezi', lines: [['Telefon:', settings.CALL_CENTRE_NUMBER]] },
];

/**
 * Taken by position: street, place, postal code. A part that is missing becomes "" and still keeps
 * its line.
 */
const [street = '', place = '', postalCode = ''] = settings.HEAD_OFFICE_ADDRESS;

/**
 * The legal name is capitalised by Turkish rules, which turn "i" into "İ" and not into "I".
 */
export const headOffice: Information[] = [
  {
    icon: 'sale-office',
    iconSize: [12, 14],
    title: 'Adres',
    lines: [
      ['', street],
      ['', place],
      ['Posta Kodu:', postalCode],
    ],
  },
  {
    icon: 'phone',
    iconSize: [13, 13],
    title: 'İletişim Bilgileri',
    lines: [
      ['Telefon:', settings.HEAD_OFFICE_PHONE],
      ['E-Posta:', settings.HEAD_OFFICE_EMAIL],
    ],
  },
  {
    icon: 'corporate',
    iconSize: [16, 16],
    title: 'Kurumsal',
    lines: [
      ['Şirket Ünvanı:', settings.LEGAL_NAME.toLocaleUpperCase('tr-TR')],
      ['Ticaret Sicil No:', settings.TRADE_REGISTER_NUMBER],
    ],
  },
];

/**
 * Latitude comes first; a missing coordinate becomes 0.
 */
const [latitude = 0, longitude = 0] = settings.HEAD_OFFICE_POSITION;
export const headOfficePosition = { latitude, longitude };
