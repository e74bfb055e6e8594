import type { MemberPermission, PermissionUpdateRequest } from '@/core/records/member-calls';

export type PermissionType = PermissionUpdateRequest['permissionType'];
export type Permissions = Record<PermissionType, boolean>;

/** In their order on the page, with the server's numbers for them. */
export const permissionTypes: { type: PermissionType; id: number; text?: string }[] = [
  // Its label holds a link.
  { type: 'consent', id: 2 },
  { type: 'email', id: 7, text: 'Fırsat ve kampanyalardan E-posta ile haberdar olmak istiyorum.' },
  { type: 'sms', id: 5, text: 'Fırsat ve kampanyalardan SMS ile haberdar olmak istiyorum.' },
  { type: 'phone', id: 6, text: 'Fırsat ve kampanyalardan telefon araması ile haberdar olmak istiyorum.' },
];

/** What isn't listed hasn't been allowed; the last entry of a kind counts. */
export function readPermissions(listed: MemberPermission[]): Permissions {
  const given: Permissions = { consent: false, email: false, sms: false, phone: false };
  for (const { permissionSubTypeId, permissionStatus } of listed) {
    const known = permissionTypes.find(({ id }) => id === Number(permissionSubTypeId));
    if (known) given[known.type] = permissionStatus === true;
  }
  return given;
}
