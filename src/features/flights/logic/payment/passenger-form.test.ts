/*
 * Follows passengers from the counts of a search through their forms to the records sent to the
 * platform. One complete adult is the base from which the other cases are varied, and the counts
 * are finally read back from the converted records.
 */
import { PassengerType } from '@/core/helpers/flight-enums';

import {
  convertPassengerDataToPassengerDetails,
  countPassengers,
  listPassengers,
  startPassenger,
  validatePassengerData,
} from './passenger-form';

/**
 * The values need care on conversion: the name ends in a space, the phone starts with a 0, and the
 * birth is late in the evening, so a shift to another zone could change the day. Month 3 is April.
 */
const adult = {
  ...startPassenger(PassengerType.Adult),
  ...{ firstName: 'Ayşe ', lastName: 'Kaya', phoneNumber: '05321234567', email: 'ayse@example.com' },
  ...{ idNumber: '10000000146', birthDate: new Date(1990, 3, 12, 23, 30), gender: { id: 'F', name: 'Kadın' } },
};

test('adults come first, and each type is counted by itself', () => {
  const passengers = listPassengers({ adult: 2, children: 1, infant: 1 });
  expect(passengers.map(({ title }) => title)).toEqual(['1. Yetişkin', '2. Yetişkin', '1. Çocuk', '1. Bebek']);
});

// The expected fields stand in the order in which they are asked for. A name of spaces counts as
// missing, and an infant needs no identity number, phone or email.
test.each([
  [adult, ''],
  [{ ...adult, firstName: '  ' }, 'firstName'],
  [startPassenger(PassengerType.Adult), 'firstName,lastName,birthDate,idNumber,phoneNumber,email'],
  [startPassenger(PassengerType.Infant), 'firstName,lastName,birthDate'],
])('of a passenger is missing', (passenger, fields) => {
  expect(Object.keys(validatePassengerData(passenger)).join()).toBe(fields);
});

test('the platform gets each number in its place', () => {
  const [citizen, foreigner, baby] = convertPassengerDataToPassengerDetails([
    adult,
    { ...adult, isNonCitizen: true, idNumber: 'U123', countryCode: '49', gender: { id: 'M', name: 'Erkek' } },
    { ...startPassenger(PassengerType.Infant), firstName: 'Can', lastName: 'Kaya' },
  ]);
  expect(citizen).toEqual({
    ...{ Name: 'Ayşe', SurName: 'Kaya', BirthDate: '12.04.1990', PassengerType: 1, GenderType: 1 },
    ...{ GsmNumber: '5321234567', EmailAdress: 'ayse@example.com', GsmArea: '90' },
    ...{ CitizenNumber: '10000000146', PassportNumber: '' },
    ...{ PassportSerial: '', PassportEndDate: '', PassportCountry: '', FFNumber: '' },
  });
  // The same idNumber field becomes the passport's number here, and the citizen's number turns
  // into '0'.
  expect(foreigner).toMatchObject({ CitizenNumber: '0', PassportNumber: 'U123', GenderType: 0, GsmArea: '49' });
  expect(baby).toMatchObject({ PassengerType: 3, GenderType: '', CitizenNumber: '', GsmNumber: '', GsmArea: '90' });
  expect(countPassengers([citizen!, foreigner!, baby!])).toEqual({ adult: 2, children: 0, infant: 1 });
});
