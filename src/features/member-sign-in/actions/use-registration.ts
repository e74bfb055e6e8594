import { useRef } from 'react';

import type { RegisterProcess } from '@/core/records/member';
import { isRefusal } from '@/core/services/failures';

import type { SignInUpCompleteValues } from '../logic/sign-up-form';

import { AccountService } from './account-service';

/**
 * Registers a new member. After a lost answer the member may exist already: a sign-in with the typed password finds
 * out.
 */
export function useRegistration() {
  const wasUnheard = useRef(false);
  return (values: SignInUpCompleteValues, signUp: RegisterProcess) =>
    AccountService.register(values, signUp).catch((failure) => {
      wasUnheard.current = wasUnheard.current || !isRefusal(failure);
      if (!wasUnheard.current) throw failure;
      return AccountService.login(signUp.email, values.password).catch(() => {
        throw failure;
      });
    });
}
