/*
 * Answers a signed-in member's account calls: reading the stored data, changing it, switching
 * permissions, joining or leaving the club and deleting the membership. An own() handler receives
 * the live record from state.members, so assigning to it is the save and no write step follows.
 * Refusals are thrown, so the handlers check first and change afterwards. The two open() calls
 * list cities and districts and work for guests too.
 */
import type { AccountInfo, LoyaltyUpdateResult, MemberStoredData } from '@/core/records/member-calls';
import { Refusal, type Route } from '../route';
import { check, claimPhone, isPassword, nameRules, wantCode } from './checks';
import { expire } from './codes';
import { citiesOf, countries, districtsOf } from './data/places';
import { invalid, open, own, state, text } from './state';
import { join, toUser, update } from './user';

/** Ids of the permissions. */
const permissionIds = { consent: 2, sms: 5, phone: 6, email: 7 } as const;
type Permission = keyof typeof permissionIds;

/** Id of a member's city or district, sent as a number, while the lists hold texts. */
const numberOf = (place: string) => place && Number(place);

export const settings: Route[] = [
  own('/member-get', ({ firstName, lastName, birthdate, passportNumber, idCardNumber }): MemberStoredData => ({
    firstName,
    lastName,
    birthdate,
    passportNumber,
    idCardNumber,
  })),
  own('/account-info', (member): AccountInfo => {
    // The lists follow the saved place: cities of the saved country, districts of the saved city.
    // They are looked up by the stored text, while the user part sends numbers.
    const { country, city, district, permissions } = member;
    const { address, birthdate, gender, phoneNumber, idCardNumber, passportNumber } = member;
    return {
      user: {
        country: numberOf(country),
        city: numberOf(city),
        district: numberOf(district),
        address,
        birthdate,
        gender,
        phoneNumber,
        idCardNumber,
        passportNumber,
      },
      countries,
      cities: citiesOf(country),
      areas: districtsOf(city),
      permissions: Object.entries(permissionIds).map(([name, permissionSubTypeId]) => ({
        permissionSubTypeId,
        permissionStatus: permissions[name as Permission],
      })),
    };
  }),
  own('/update', (member, body) => {
    check(body, nameRules);
    if (text(body.email).toLowerCase() !== member.email) invalid('email', 'E-posta adresi değiştirilemez.');
    const phone = text(body.phoneNumber);
    // Has to run before update(), which overwrites the old number this compares with.
    if (phone !== member.phoneNumber) {
      claimPhone(phone, undefined, member);
      member.isPhoneVerified = true;
      expire(phone);
    }
    update(member, body);
    return { user: toUser(member) };
  }),
  own('/password-update', (member, { oldPassword, newPassword }) => {
    if (member.password !== oldPassword) return invalid('oldPassword', 'Mevcut şifreniz hatalı.');
    if (!isPassword(newPassword)) invalid('newPassword', 'Yeni şifreniz 8-30 karakter arasında olmalıdır.');
    member.password = String(newPassword);
  }),
  own('/permission-update', ({ permissions }, { permissionType, status }) => {
    // Takes only a real boolean, so the text "false" is refused instead of being stored as a
    // truthy value.
    if (!(text(permissionType) in permissionIds) || typeof status !== 'boolean') throw new Refusal('Bilinmeyen izin.');
    permissions[permissionType as Permission] = status;
  }),
  own('/delete', (member, { otpCode }) => {
    wantCode(member.phoneNumber, text(otpCode));
    expire(member.phoneNumber);
    // Bookings of the member stay in the state. New ids only count up, so no later member inherits
    // them.
    state.members = state.members.filter((each) => each !== member);
  }),
  own('/loyalty-update', (member, { isLoyaltyMember, otpCode }): LoyaltyUpdateResult | undefined => {
    wantCode(member.phoneNumber, text(otpCode));
    expire(member.phoneNumber);
    // Anything but true counts as leaving, and join() then sets the points to 0.
    join(member, isLoyaltyMember === true);
    const { loyaltyMemberId } = member;
    return member.isLoyaltyMember ? { user: { loyaltyMemberId, isLoyaltyMember: true } } : undefined;
  }),
  open('/cities', ({ countryId }) => citiesOf(text(countryId))),
  open('/areas', ({ cityId }) => districtsOf(text(cityId))),
];
