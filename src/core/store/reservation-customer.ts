import { getChildBirthDate, getDefaultAdultBirthDate } from '@/core/helpers/birth-dates';
import type { AdditionalServiceGroup } from '@/core/records/reservation';

export interface TransportPoint {
  label: string;
  value: string | number;
}

/** One guest of the open booking, from the server's answer to the forms filled in. */
export class ReservationCustomerState {
  gender = { id: '', name: '' };
  name = '';
  surname = '';
  isCitizen = true;
  citizenNo = '';
  passportNo = '';
  /** Preset for the date picker. */
  birthDate: Date;
  transportPointId: string | number | null = null;

  constructor(
    public id: string | number,
    /** "adult" or "child" */
    public type: string,
    /** 0 for an adult. */
    public age: number,
    public additionalServiceGroups: AdditionalServiceGroup[],
    public title: string,
    public transportPoints: TransportPoint[] = [],
    /** The birth dates that the server accepts. */
    public minBirthDate: string | null = null,
    public maxBirthDate: string | null = null,
  ) {
    this.birthDate = type === 'child' ? getChildBirthDate(age) : getDefaultAdultBirthDate();
  }
}
