import type { MemberPermission, PermissionUpdateRequest } from '@/core/records/member-calls';

export type PermissionType = PermissionUpdateRequest['permissionType'];
export type Permissions = Record<PermissionType, boolean>;

/** Permissions in the order of the page, with the server's numbers for them. */
export const permissionTypes: { type: PermissionType; id: number; text?: string }[] = [
  // Without a text, since its label holds a link.
  { type: 'consent', id: 2 },
  { type: 'email', id: 7, text: 'Fırsat ve kampanyalardan E-posta ile haberdar olmak istiyorum.' },
  { type: 'sms', id: 5, text: 'Fırsat ve kampanyalardan SMS ile haberdar olmak istiyorum.' },
  { type: 'phone', id: 6, text: 'Fırsat ve kampanyalardan telefon araması ile haberdar olmak istiyorum.' },
];

/** Reads the member's permissions. What isn't listed hasn't been allowed; the last entry of a kind counts. */
export function readPermissions(listed: MemberPermission[]): Permissions {
  const given: Permissions = { consent: false, email: false, sms: false, phone: false };
  for (const { permissionSubTypeId, permissionStatus } of listed) {
    const known = permissionTypes.find(({ id }) => id === Number(permissionSubTypeId));
    if (known) given[known.type] = Number(permissionStatus) === 1;
  }
  return given;
}
