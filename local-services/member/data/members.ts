export interface Member {
  id: number;
  /** The credential that every call of a signed-in member carries. */
  loginId: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  isMailVerified: boolean;
  isPhoneVerified: boolean;
  isLoyaltyMember: boolean;
  loyaltyMemberId: number;
  points: number;
  draftPoints: number;
  gender: string;
  birthdate: string;
  idCardNumber: string;
  passportNumber: string;
  country: string;
  city: string;
  district: string;
  address: string;
  joined: number;
  permissions: { consent: boolean; email: boolean; sms: boolean; phone: boolean };
  /** Numbers of hotels and tours, the newest first. */
  favourites: { hotel: string[]; tour: string[] };
}

/** What a member starts with who has just signed up. */
export const newMember: Omit<Member, 'id' | 'loginId' | 'email' | 'password' | 'joined'> = {
  firstName: '',
  lastName: '',
  phoneNumber: '',
  isMailVerified: true,
  isPhoneVerified: true,
  isLoyaltyMember: false,
  loyaltyMemberId: 0,
  points: 0,
  draftPoints: 0,
  gender: '',
  birthdate: '',
  idCardNumber: '',
  passportNumber: '',
  country: '1',
  city: '',
  district: '',
  address: '',
  permissions: { consent: false, email: false, sms: false, phone: false },
  favourites: { hotel: [], tour: [] },
};

/** All of them sign in with the same password. People and numbers are made up. */
export const PASSWORD = 'Tatil2030';

export const members: Member[] = [
  {
    ...newMember,
    id: 571,
    loginId: '8d0c6f0e-4a52-4e4e-9d53-2f6d0d8c5711',
    email: 'elif@example.com',
    password: PASSWORD,
    firstName: 'Elif',
    lastName: 'Yıldırım',
    phoneNumber: '+905550000571',
    isLoyaltyMember: true,
    loyaltyMemberId: 9100571,
    points: 1250.5,
    draftPoints: 340,
    gender: 'F',
    birthdate: '1988-04-12',
    idCardNumber: '10000000146',
    city: '34',
    district: '3404',
    address: 'Çınarlı Sokak No: 7 Daire: 4',
    joined: 2019,
    permissions: { consent: true, email: true, sms: false, phone: false },
    favourites: { hotel: ['1008', '1103', '1013'], tour: ['821'] },
  },
  {
    ...newMember,
    id: 572,
    loginId: '1b7f93c4-6d1e-4f0a-8a41-7f3c55e05722',
    email: 'deniz@example.com',
    password: PASSWORD,
    firstName: 'Deniz',
    lastName: 'Aksoy',
    phoneNumber: '+905550000572',
    gender: 'M',
    birthdate: '1994-11-03',
    passportNumber: 'U12345678',
    city: '35',
    district: '3503',
    address: 'İskele Caddesi No: 21',
    joined: 2024,
    permissions: { consent: true, email: false, sms: false, phone: false },
    favourites: { hotel: ['1001'], tour: [] },
  },
  {
    // Signs in, then still has to confirm the phone.
    ...newMember,
    id: 573,
    loginId: 'f2a4d7b8-93c0-4b6d-b0e5-0c9e1a775733',
    email: 'kerem@example.com',
    password: PASSWORD,
    firstName: 'Kerem',
    lastName: 'Öztürk',
    phoneNumber: '+905550000573',
    isPhoneVerified: false,
    gender: 'M',
    birthdate: '1979-02-27',
    joined: 2021,
  },
  {
    // Still has to confirm both.
    ...newMember,
    id: 574,
    loginId: '5c3e8f10-27bd-4a9c-9f66-d41b7e2a5744',
    email: 'selin@example.com',
    password: PASSWORD,
    firstName: 'Selin',
    lastName: 'Kaya',
    isMailVerified: false,
    isPhoneVerified: false,
    joined: 2026,
  },
];
