export interface Member {
  id: number;
  /** Credential that every call of a signed-in member carries. */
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
  /** Points, which the service sometimes writes as text. */
  points: number | string;
  draftPoints: number | string;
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
  /** The sign-in answers only with the ids of this member's hotels. */
  likesByIdOnly?: true;
}

/** Data of a member who has just signed up. */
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
  {
    // Still has to confirm the e-mail address.
    ...newMember,
    id: 575,
    loginId: '0e9b6a52-1f7c-4d3e-8b24-93c5d7f15755',
    email: 'baran@example.com',
    password: PASSWORD,
    firstName: 'Baran',
    lastName: 'Şahin',
    phoneNumber: '+905550000575',
    isMailVerified: false,
    gender: 'M',
    birthdate: '1990-08-17',
    idCardNumber: '12345678950',
    joined: 2025,
  },
  {
    // Lives abroad, and still has to confirm the phone.
    ...newMember,
    id: 576,
    loginId: '7a41c2d9-5e08-4b6f-a9d3-2c8e0f645766',
    email: 'aylin@example.com',
    password: PASSWORD,
    firstName: 'Aylin',
    lastName: 'Yavuz',
    phoneNumber: '+4915550000576',
    isPhoneVerified: false,
    gender: 'F',
    birthdate: '1985-12-02',
    passportNumber: 'C01X00T47',
    country: '2',
    city: '9203',
    district: '920301',
    joined: 2023,
  },
  {
    ...newMember,
    id: 577,
    loginId: 'c5d80f36-b1a9-4e72-8c0d-6f3e94a25777',
    email: 'hakan@example.com',
    password: PASSWORD,
    firstName: 'Hakan',
    lastName: 'Erdem',
    phoneNumber: '+905550000577',
    isLoyaltyMember: true,
    loyaltyMemberId: 9100577,
    points: '12.5',
    draftPoints: '0',
    gender: 'M',
    birthdate: '1972-05-30',
    idCardNumber: '10000000696',
    city: '6',
    district: '601',
    address: 'Kuğulu Sokak No: 18',
    joined: 2022,
  },
  {
    ...newMember,
    id: 578,
    loginId: '93f1e7b0-8d24-4a5c-b6e1-0d7c52f85788',
    email: 'nazli@example.com',
    password: PASSWORD,
    firstName: 'Nazlı',
    lastName: 'Gündoğdu Karahasanoğlu',
    phoneNumber: '+905550000578',
    isLoyaltyMember: true,
    loyaltyMemberId: 9100578,
    points: 12345,
    draftPoints: 1200,
    gender: 'F',
    birthdate: '1968-10-09',
    idCardNumber: '10000000528',
    city: '48',
    district: '4801',
    address: 'Gümbet Yolu No: 3',
    joined: 2014,
    permissions: { consent: true, email: true, sms: true, phone: true },
    favourites: { hotel: ['1008', '1001'], tour: ['822'] },
    likesByIdOnly: true,
  },
  {
    // Has both numbers, and no phone: can change the address, but nothing that asks for a code.
    ...newMember,
    id: 579,
    loginId: '2b6c94e8-f03d-4175-9ea2-b58d1c705799',
    email: 'tolga@example.com',
    password: PASSWORD,
    firstName: 'Tolga',
    lastName: 'Uçar',
    birthdate: '1999-03-21',
    idCardNumber: '19090909018',
    passportNumber: 'U00000579',
    joined: 2026,
  },
];
