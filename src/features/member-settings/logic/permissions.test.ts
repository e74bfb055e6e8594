import { readPermissions } from './permissions';

test('permissions are known by their numbers, also written as texts, and the last word counts', () => {
  expect(
    readPermissions([
      { permissionSubTypeId: '7', permissionStatus: true },
      { permissionSubTypeId: 5, permissionStatus: true },
      { permissionSubTypeId: 5, permissionStatus: false },
      { permissionSubTypeId: 99, permissionStatus: true },
      { permissionSubTypeId: 6 },
      { permissionSubTypeId: 2, permissionStatus: 1 as never },
    ]),
  ).toEqual({ consent: true, email: true, sms: false, phone: false });
});
