import type { ReservationPayment } from '@/core/records/reservation';

export interface Guest {
  firstName: string;
  lastName: string;
  birthDate: string;
  /** Identity or passport number. */
  passport: string;
  isChild?: true;
}

export interface Leg {
  type: 'flight' | 'transfer';
  direction: 'toHotel' | 'fromHotel';
  name: string;
  departure?: string;
  arrival?: string;
  departsAt: string;
  arrivesAt?: string;
}

export interface Review {
  comment: string;
  /** 0 is waiting for approval, 1 approved, 2 rejected. */
  status: 0 | 1 | 2;
  point: number;
}

/** Sample booking. Its dates count from today, so that they never get old. */
export interface Booking {
  /** The number that the traveller knows. */
  number: string;
  /** Secret id: whoever has it may read the booking. */
  bookingId: string;
  /** Missing for a booking made without signing in. */
  memberId?: number;
  email: string;
  phone: string;
  product: { hotel: number } | { tour: number };
  /** Board that was booked; the product's usual one if missing. */
  board?: string;
  daysToCheckIn: number;
  nights: number;
  guests: Guest[];
  price: number;
  /** Club points that paid a part of the booking. */
  points?: number;
  installment: number;
  /** Receiver of the invoice; the first guest if missing. */
  invoice?: { firstName?: string; lastName?: string; email?: string; taxNumber?: string; address?: string };
  /** Payments; a single one by card if missing. */
  payments?: ReservationPayment[];
  status?: string;
  /** A second line about the status. */
  statusInfo?: string;
  contractStatus?: string;
  legs?: Leg[];
  review?: Review;
}

const elif: Guest = { firstName: 'Elif', lastName: 'Yıldırım', birthDate: '1988-04-12', passport: '10000000146' };
const mert: Guest = { firstName: 'Mert', lastName: 'Yıldırım', birthDate: '1986-09-30', passport: '10000000214' };
const ada: Guest = {
  firstName: 'Ada',
  lastName: 'Yıldırım',
  birthDate: '2019-06-05',
  passport: '10000000382',
  isChild: true,
};
const deniz: Guest = { firstName: 'Deniz', lastName: 'Aksoy', birthDate: '1994-11-03', passport: 'U12345678' };
const zeynep: Guest = { firstName: 'Zeynep', lastName: 'Arslan', birthDate: '1991-01-19', passport: '10000000450' };

const byElif = { memberId: 571, email: 'elif@example.com', phone: '+905550000571' };

export const bookings: Booking[] = [
  {
    ...byElif,
    number: '4100571',
    bookingId: '6f1d1c0a-8f0b-4c0e-9a35-6d1b0e4a0571',
    product: { hotel: 1008 },
    daysToCheckIn: 46,
    nights: 6,
    guests: [elif, mert, ada],
    price: 84960,
    installment: 6,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
  },
  {
    ...byElif,
    number: '4100572',
    bookingId: '0b9c7a44-31de-4f57-8f0c-2b7f6c1d0572',
    product: { hotel: 1201 },
    daysToCheckIn: 102,
    nights: 4,
    guests: [elif, mert],
    price: 52300,
    installment: 1,
    status: 'Onay Bekliyor',
    statusInfo: 'Otelin onayı bekleniyor',
    contractStatus: 'Onay Bekliyor',
    legs: [
      {
        type: 'flight',
        direction: 'toHotel',
        name: 'Martı Hava Yolları MR 1204',
        departure: 'SAW',
        arrival: 'ECN',
        departsAt: '09:15',
        arrivesAt: '10:50',
      },
      {
        type: 'flight',
        direction: 'fromHotel',
        name: 'Martı Hava Yolları MR 1209',
        departure: 'ECN',
        arrival: 'SAW',
        departsAt: '20:40',
        arrivesAt: '22:15',
      },
      { type: 'transfer', direction: 'toHotel', name: 'Havalimanı – Otel', departsAt: '11:30' },
      { type: 'transfer', direction: 'fromHotel', name: 'Otel – Havalimanı', departsAt: '17:30' },
    ],
  },
  {
    ...byElif,
    number: '4098310',
    bookingId: 'c4de9d02-0a1c-4bd7-b1b7-93f0a5e28310',
    product: { hotel: 1103 },
    daysToCheckIn: -24,
    nights: 3,
    guests: [elif, mert],
    price: 15600,
    installment: 3,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
  },
  {
    ...byElif,
    number: '4091127',
    bookingId: '2e57f3b9-5c6a-4d08-8d6e-1f44c0b91127',
    product: { hotel: 1001 },
    daysToCheckIn: -190,
    nights: 7,
    guests: [elif, mert, ada],
    price: 61200,
    installment: 9,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
    review: {
      comment: 'Denizi ve çocuk kulübü çok güzeldi. Çalışanlar ilk günden itibaren adımızı biliyordu, yine geleceğiz.',
      status: 1,
      point: 9.2,
    },
  },
  {
    ...byElif,
    number: '4087745',
    bookingId: '9a0e6b1f-7d3c-4c92-a2f8-5b6d8e7f7745',
    product: { hotel: 1107 },
    daysToCheckIn: -310,
    nights: 2,
    guests: [elif],
    price: 11200,
    points: 629.5,
    installment: 1,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
    review: {
      comment:
        'Termal havuzlar sıcacıktı ama akşam yemeği kalabalıktı. Hafta içi gitmenizi öneririm, çok daha sakin oluyormuş.',
      status: 0,
      point: 7,
    },
  },
  {
    ...byElif,
    number: '4085002',
    bookingId: '71c2d8e5-4b9f-4f6a-95d3-0e8a9c3b5002',
    product: { tour: 821 },
    daysToCheckIn: 75,
    nights: 6,
    guests: [elif, mert],
    price: 47800,
    installment: 6,
    status: 'İptal Edildi',
    contractStatus: 'İptal Edildi',
  },
  {
    ...byElif,
    number: '4084310',
    bookingId: '5d8f2a6c-0e7b-4b15-8c9a-2f3e1d6a4310',
    product: { hotel: 1104 },
    daysToCheckIn: 33,
    nights: 3,
    guests: [elif, mert],
    price: 18900,
    installment: 1,
    status: 'Kesin - İPTAL',
    contractStatus: 'İptal Edildi',
  },
  {
    ...byElif,
    number: '4083977',
    bookingId: 'e0b4c7d9-3a2f-4d61-9b8e-7c5a0f1d3977',
    product: { hotel: 1101 },
    daysToCheckIn: 140,
    nights: 5,
    guests: [elif],
    price: 31200,
    installment: 1,
  },
  {
    memberId: 572,
    email: 'deniz@example.com',
    phone: '+905550000572',
    number: '4100580',
    bookingId: 'b8a6f4e2-1d3c-4e5f-8a7b-6c9d0e1f0580',
    product: { hotel: 1102 },
    daysToCheckIn: 12,
    nights: 2,
    guests: [deniz],
    price: 9600,
    installment: 1,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
  },
  {
    // Made by a member who wasn't signed in: can be looked up and added to the account.
    email: 'elif@example.com',
    phone: '+905550000571',
    number: '4100590',
    bookingId: '4e9d2c7b-6a5f-4b3e-9c1d-8f7a6b5c0590',
    product: { hotel: 1102 },
    daysToCheckIn: 20,
    nights: 2,
    guests: [elif],
    price: 9800,
    installment: 1,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
  },
  {
    // Made as a guest: found by its number and the code sent to its e-mail address.
    email: 'zeynep@example.com',
    phone: '+905550000999',
    number: '4100600',
    bookingId: 'd3f1b5a7-9e8c-4a2b-b6d4-7f0e2c8a0600',
    product: { hotel: 1013 },
    daysToCheckIn: 33,
    nights: 4,
    guests: [zeynep],
    price: 24800,
    installment: 1,
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onaylandı',
  },
];
