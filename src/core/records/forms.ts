/** The customer-relations forms; each goes out as its screen built it. */

/** Labels by their keys. */
export interface FormTypes {
  subjectList?: Record<string, string>;
  requestType?: Record<string, string>;
  requesterType?: Record<string, string>;
}

export interface ContactForm {
  email: string;
  nameSurname: string;
  mobileAreaCode: string;
  phone: string;
  subject: string;
  message: string;
}

export interface CustomerServiceForm {
  contactType: 'Çağrı';
  email: string;
  nameSurname: string;
  mobileAreaCode: string;
  gsm: string;
  topic: string;
  message: string;
  /** Both only for the topic "Rezervasyon Talebi". */
  callMeDay?: string;
  callMeTime?: string;
}

export interface GroupReservationForm {
  email: string;
  fullname: string;
  phoneCode: string;
  gsm: string;
  requestType: string | number;
  requesterType: string | number;
  count: string | number;
  countType: string;
  budget: string | number;
  amount: string | number;
  transportationType: string | number;
  message: string;
}

export interface SalesOfficeForm {
  email: string;
  nameSurname: string;
  phoneCodeAgency: string;
  agenciesPhone: string;
  agenciesName: string;
  tursabNo: string;
  address: string;
  phoneCode: string;
  gsm: string;
  agenciesType: string | number;
  workingWithOperator: string | boolean;
}

export interface SalesOffices {
  saleOffices?: Record<string, unknown>[];
}

export interface CallMeRequest {
  firstName: string;
  lastName: string;
  hotelName: string;
  checkInDate: string;
  checkOutDate: string;
  adult: number | string;
  child: number | string;
  topic: string;
  topicId: number | string;
  topicDetail: string;
  bkgNumber: string;
  phoneNumber: string;
  email: string;
  note: string;
  formReferrer: string;
  ip: string;
  os: string;
  lastViewedProducts: unknown;
  OTPCode: string;
  kvkk: boolean | number;
  etki: boolean | number;
  phoneInfo: boolean | number;
  smsInfo: boolean | number;
}

export interface NewsletterRequest {
  email: string;
  ip?: string;
  os: 'ANDROID' | 'android';
}
