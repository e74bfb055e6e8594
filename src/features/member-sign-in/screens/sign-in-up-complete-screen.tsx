import { useState } from 'react';

import { useForm } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { MainButton } from '@/components/main-button';
import { useBackKey } from '@/core/navigation/use-back-key';
import type { RegisterProcess } from '@/core/records/member';
import { usePressRequest } from '@/core/services/use-request';
import { showErrorAlertList } from '@/core/store/alert';
import { useAppDispatch } from '@/core/store/hooks';

import { AccountService } from '../actions/account-service';
import { useRoad } from '../actions/use-road';
import { useSignInEnd } from '../actions/use-sign-in-end';
import { useStoredData } from '../actions/use-stored-data';
import { emptyForm, findLastErrors, getSignInUpValidationSchema, readStoredData } from '../logic/sign-up-form';
import { CompleteForm } from '../parts/complete-form';
import { ConsentForm } from '../parts/consent-form';
import { PasswordForm } from '../parts/password-form';
import { RoadHeader } from '../parts/road-header';
import { RoadPage } from '../parts/road-page';

export function SignInUpCompleteScreen() {
  const { road, tell } = useRoad('SignInUpComplete');
  // Signing in ends the road a moment before the screen closes.
  const [own] = useState(road);
  return (
    <RoadPage
      header={
        <RoadHeader title="Üyelik Bilgilerini Tamamla" step={own.step} onClose={() => tell({ type: 'closed' })} />
      }
    >
      <SignUpForm road={own} />
    </RoadPage>
  );
}

function SignUpForm({ road }: { road: RegisterProcess }) {
  const { processType } = road;
  const isNew = processType === 'register';
  const dispatch = useAppDispatch();
  const end = useSignInEnd();
  const showField = useShowField();
  const form = useForm(emptyForm, getSignInUpValidationSchema(processType));
  const { openPage, pageWindow } = useLegalPage();
  const { isBusy, send } = usePressRequest();
  useStoredData(road, (stored) => form.change(readStoredData(stored)));
  // A sign-up that is on its way can't be taken back.
  useBackKey(() => isBusy);

  function submit() {
    const { values } = form;
    const errors = findLastErrors(values, processType);
    if (errors.length) return void dispatch(showErrorAlertList(errors));
    send(
      () => AccountService[isNew ? 'register' : 'updateOnMemberComplete'](values, road),
      (user) => send(() => end(road, user)),
    );
  }

  return (
    <>
      <CompleteForm form={form} />
      {isNew && <PasswordForm form={form} />}
      <ConsentForm form={form} openPage={openPage} />
      <MainButton
        testID="signinup-complete-register-button"
        label="Üye Ol"
        loading={isBusy}
        onPress={() => form.check(submit, showField)}
      />
      {pageWindow}
    </>
  );
}
