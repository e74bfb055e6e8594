import { onBrowserEvent } from '../browser-events';

import type { StartSmsConsent } from './types';

export const startSmsConsent: StartSmsConsent = (onMessage) => onBrowserEvent('app-sms', onMessage);
