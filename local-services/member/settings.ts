import { Refusal, type Route } from '../route';
import { citiesOf, countries, districtsOf } from './data/places';
import { invalid, open, own, state, text } from './state';
import { join, toUser, update } from './user';

/** The numbers by which the services know the permissions. */
const permissionIds = { consent: 2, sms: 5, phone: 6, email: 7 } as const;
type Permission = keyof typeof permissionIds;

export const settings: Route[] = [
  own('/member-get', ({ firstName, lastName, birthdate, passportNumber, idCardNumber }) => ({
    firstName,
    lastName,
    birthdate,
    passportNumber,
    idCardNumber,
  })),
  own('/account-info', (member) => {
    const { country, city, district, address, birthdate, idCardNumber, passportNumber, permissions } = member;
    return {
      user: { ...toUser(member), country, city, district, address, birthdate, idCardNumber, passportNumber },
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
    update(member, body);
    return { user: toUser(member) };
  }),
  own('/password-update', (member, { oldPassword, newPassword }) => {
    if (member.password !== oldPassword) return invalid('oldPassword', 'Mevcut şifreniz hatalı.');
    member.password = text(newPassword);
  }),
  own('/permission-update', ({ permissions }, { permissionType, status }) => {
    if (!(text(permissionType) in permissionIds)) throw new Refusal('Bilinmeyen izin türü.');
    permissions[permissionType as Permission] = !!status;
  }),
  own('/delete', (member) => {
    state.members = state.members.filter((each) => each !== member);
  }),
  own('/loyalty-update', (member, { isLoyaltyMember }) => {
    join(member, isLoyaltyMember);
    return { user: toUser(member) };
  }),
  open('/cities', ({ countryId }) => citiesOf(text(countryId))),
  open('/areas', ({ cityId }) => districtsOf(text(cityId))),
];
