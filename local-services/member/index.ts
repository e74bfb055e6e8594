import type { Area } from '../route';
import { activity } from './activity';
import { forgetCodes } from './codes';
import { settings } from './settings';
import { signIn } from './sign-in';
import { resetState } from './state';

export const member: Area = {
  routes: [...signIn, ...settings, ...activity],
  reset() {
    resetState();
    forgetCodes();
  },
};
