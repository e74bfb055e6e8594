/*
 * Loads the member's record with the place lists and shows it in two cards, each with an edit
 * sheet. readInfo shapes the answer; without data the same cards show the store's user and have no
 * edit links. EditableData owns the open sheet, the refusal text and the request. Edits run from a
 * sheet through savePersonal or save to saveMemberData, and success closes the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { CardPage } from '@/components/card-page';
import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { useNextWindow } from '@/components/dialogs/use-next-window';
import { InnerLoader } from '@/components/inner-loader';
import { useCloseScreen } from '@/components/use-close-screen';
import type { Id } from '@/core/helpers/ids';
import { readPhone } from '@/core/helpers/phone';
import { findPlace, nowhere, readPlaces, type Address } from '@/core/helpers/places';
import type { AccountInfo } from '@/core/records/member-calls';
import type { PickerItem } from '@/core/records/picker-item';
import { getErrorMessage } from '@/core/services/messages';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { saveMemberData } from '../actions/save-member-data';
import { useAccountInfo } from '../actions/use-account-info';
import { useAccountManagement } from '../actions/use-account-management';
import { addressLines, personalLines } from '../logic/data-lines';
import { readMemberData, type MemberData } from '../logic/member-data';
import { AccountManagementSection } from '../parts/account-management-section';
import { DataLines } from '../parts/data-lines';
import { EditSheet } from '../parts/edit-sheet';
import { FormSection } from '../parts/form-section';
import { NotificationBanner } from '../parts/notification-banner';

import { AddressSheet } from './address-sheet';
import { PersonalSheet } from './personal-sheet';

function readInfo({ user, countries, cities, areas }: AccountInfo) {
  // Saving replaces the whole record, so nothing may be edited that wasn't loaded.
  if (!user) throw new Error('The account data came without a member');
  // This isn't a component, so the user is read from the store directly and not through a hook.
  const member = readMemberData(user, selectUser(store.getState()));
  const lists = { countries: readPlaces(countries), cities: readPlaces(cities), districts: readPlaces(areas) };
  // The id goes back as it came, also where the list lacks it.
  const chosen = (places: PickerItem[], id: Id) => ({ label: findPlace(places, id)?.label ?? '', value: id });
  // With a city of 34 that cities lacks, the result is { label: '', value: 34 }.
  const places = {
    ...lists,
    country: chosen(lists.countries, member.country),
    city: chosen(lists.cities, member.city),
    district: chosen(lists.districts, member.district),
  };
  return { member, places };
}

export function AccountSettingsScreen() {
  const { data, isBusy } = useAccountInfo(readInfo);
  const user = useAppSelector(selectUser);
  // dialogs is rendered outside the choice between loader and cards, so an open question stays
  // mounted when that choice changes.
  const { deleteAccount, leaveClub, dialogs } = useAccountManagement();
  // Without data no onEdit is passed, so a record that wasn't loaded can't be edited and saved
  // over the real one.
  return (
    <CardPage title="Hesap Ayarlarım">
      {isBusy ? (
        <InnerLoader />
      ) : (
        <>
          <NotificationBanner />
          {data ? (
            <EditableData {...data} />
          ) : (
            <DataSections member={readMemberData(undefined, user)} places={nowhere} />
          )}
          <AccountManagementSection
            accountUser={user}
            deleteAccountPressed={deleteAccount}
            deleteZvClubMemberPressed={leaveClub}
          />
        </>
      )}
      {dialogs}
    </CardPage>
  );
}

interface Data {
  member: MemberData;
  places: Address;
}

/**
 * One value covers both sheets, so they can't be open together; undefined means that none is.
 */
type Sheet = 'personal' | 'address';

/**
 * A missing onEdit is passed on as undefined and not wrapped in a function, because FormSection
 * shows its link for any handler it gets.
 */
function DataSections({ member, places, onEdit }: Data & { onEdit?: (sheet: Sheet) => void }) {
  return (
    <>
      <FormSection
        testID="account-personal"
        title="Kişisel Bilgilerim"
        onEditPress={onEdit && (() => onEdit('personal'))}
      >
        <DataLines testID="account-personal-line" lines={personalLines(member)} />
      </FormSection>
      <FormSection testID="account-address" title="Adres Bilgilerim" onEditPress={onEdit && (() => onEdit('address'))}>
        <DataLines testID="account-address-line" lines={addressLines(member, places)} />
      </FormSection>
    </>
  );
}

function EditableData({ member, places }: Data) {
  const { close: closeScreen } = useCloseScreen();
  const [sheet, setSheet] = useState<Sheet>();
  // Both sheets show this text. It is cleared when a sheet opens and when a save starts, so an old
  // refusal doesn't stand beside new input.
  const [refusal, setRefusal] = useState('');
  const { isBusy, send } = usePressRequest();
  const { confirm, codeDialog } = useCodeConfirmation();
  const openNext = useNextWindow();
  // A sheet that came back after another page would hold the old data again.
  useFocusEffect(useCallback(() => () => setSheet(undefined), []));

  function edit(which: Sheet) {
    setRefusal('');
    setSheet(which);
  }

  // The loaded member goes along because edits holds just the fields of one sheet. Success closes
  // the whole screen, so the member loaded here, outdated by then, isn't edited again. A failure
  // fills refusal and leaves the screen open.
  function save(edits: Partial<MemberData>) {
    setRefusal('');
    send(() =>
      saveMemberData(member, edits, {
        onDone: closeScreen,
        onFailure: (failure) => setRefusal(getErrorMessage(failure)),
      }),
    );
  }

  /** A new phone number is confirmed by a code first. */
  function savePersonal(edits: Partial<MemberData>) {
    const { phoneNumber: phone = '' } = edits;
    // The loaded number is brought into readPhone's whole form before it is compared. Otherwise
    // the same number in another notation would count as new and ask for a code.
    if (phone === readPhone(member.phoneNumber).whole) return save(edits);
    // The sheet closes first and the code dialog follows through openNext, so the two don't have
    // to be open together.
    setSheet(undefined);
    const text = `${phone} numaralı telefonunuza gelen doğrulama kodu ile telefon numaranızı güncelleyebilirsiniz.`;
    const words = { title: 'Telefon Numarasını Güncelle', text };
    // All edits wait for the code: when name and phone change together, neither is sent before
    // onConfirmed.
    openNext(() => confirm({ phone, words, onConfirmed: () => save(edits) }));
  }

  const shared = { loaded: member, isSaving: isBusy, refusal };
  const close = () => setSheet(undefined);
  // codeDialog stands beside the sheets and not in one, since it has to show after the personal
  // sheet has closed.
  return (
    <>
      <DataSections member={member} places={places} onEdit={edit} />
      <EditSheet label="Kişisel Bilgilerim" visible={sheet === 'personal'} onDismiss={close}>
        <PersonalSheet {...shared} onSave={savePersonal} />
      </EditSheet>
      <EditSheet label="Adres Bilgilerim" visible={sheet === 'address'} onDismiss={close}>
        <AddressSheet {...shared} places={places} onSave={save} />
      </EditSheet>
      {codeDialog}
    </>
  );
}
