/*
 * Loads the account data, reads the permissions out of it and shows the switches once they are
 * there. Switches holds its own copy: a change shows first, is then sent through changeMember, and
 * is turned back if that reports a failure.
 */
import { useState } from 'react';

import { CardPage } from '@/components/card-page';
import { InnerLoader } from '@/components/inner-loader';
import { useLegalPage } from '@/components/legal/use-legal-page';
import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { changeMember } from '@/core/services/member-change';

import { useAccountInfo } from '../actions/use-account-info';
import { readPermissions, type Permissions, type PermissionType } from '../logic/permissions';
import { PermissionsSection } from '../parts/permissions-section';

function readInfo({ permissions }: AccountInfo) {
  if (!permissions) throw new Error('The account data came without permissions');
  return readPermissions(permissions);
}

/** Switches for the member's permissions, each saved at once. */
export function PermissionsScreen() {
  const { data, isBusy } = useAccountInfo(readInfo);
  return (
    <CardPage title="İletişim Onaylarım">
      {isBusy && <InnerLoader />}
      {data && <Switches given={data} />}
    </CardPage>
  );
}

function Switches({ given }: { given: Permissions }) {
  // The loaded data only seed this state. Later values of `given` don't reach switches that are
  // already mounted.
  const [permissions, setPermissions] = useState(given);
  const { openPage, pageWindow } = useLegalPage();
  // Merges into the state held at that moment, so two switches pressed before a render both keep
  // their change.
  const put = (type: PermissionType, status: boolean) => setPermissions((held) => ({ ...held, [type]: status }));

  function change(permissionType: PermissionType, status: boolean) {
    put(permissionType, status);
    void changeMember({
      ask: ({ memberId, memberLoginId }) =>
        accountAPI.updatePermission({ memberId, memberLoginId, permissionType, status }),
      // Turns back this one type alone: after a failed `true` it becomes `false`, and other
      // switches changed meanwhile stay as they are.
      onFailure: () => put(permissionType, !status),
      success: 'İzinleriniz başarıyla güncellendi.',
    });
  }

  return (
    <>
      <PermissionsSection permissions={permissions} onChange={change} openPage={openPage} />
      {pageWindow}
    </>
  );
}
