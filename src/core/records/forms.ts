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
  /** The rest only for the topic "Rezervasyon Talebi". */
  subject?: string;
  callMeDay?: string;
  callMeTime?: string;
}

export interface GroupReservationForm {
  email: string;
  fullname: string;
  phoneCode: string;
  gsm: string;
  requestType: string;
  requesterType: string;
  count: string;
  countType: string;
  budget: string;
  amount: string;
  transportationType: string;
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
  agenciesType: string;
  workingWithOperator: string;
}

/** Positions come as numbers or as texts. */
export interface SaleOffice {
  id?: number | string;
  name?: string;
  cityId?: number | string;
  cityName?: string;
  areaId?: number | string;
  areaName?: string;
  address?: string;
  phoneNumber?: string;
  faxNumber?: string;
  /** The latitude. */
  coordinateX?: number | string;
  /** The longitude. */
  coordinateY?: number | string;
  isCenterOffice?: boolean;
}

export interface SalesOffices {
  saleOffices?: SaleOffice[];
  /** Holds the list when it isn't above. */
  data?: { saleOffices?: SaleOffice[] };
}

export interface CallMeRequest {
  firstName: string;
  lastName: string;
  hotelName: string;
  checkInDate: string;
  checkOutDate: string;
  adult: string;
  child: string;
  topic: string;
  topicId: string;
  topicDetail: string;
  bkgNumber?: number;
  phoneNumber: string;
  email: string;
  note: string;
  formReferrer: string;
  ip: string;
  os: string;
  lastViewedProducts: string;
  OTPCode: string;
  kvkk: boolean;
  etki: boolean;
  phoneInfo: boolean;
  smsInfo: boolean;
}

export interface NewsletterRequest {
  email: string;
  ip?: string;
  os: 'ANDROID' | 'android';
}
