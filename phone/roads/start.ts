/*
 * Plays the start of the app under changing conditions: a limit on what may load before the tabs,
 * a splash request that is held back, no connection, and links. Each road awaits one step before
 * it takes the next, so that the services and the screen are in a known state when something is
 * checked.
 */
import assert from 'node:assert/strict';

import type { Roads } from '../traveller';

export const roads: Roads = {
  'the tabs come before all that can wait': async ({ open, workUntil, services, phone, notes }) => {
    for (const path of ['/home/splash', '/home/index']) await services.behave({ path, kind: 'slow', ms: 100 });
    await open();
    const { modules, views } = await workUntil('bottom-tab-home');
    notes.push(`${modules} modules and ${views} native views until the tabs stand there`);
    // The limits count outside development only: 701 modules fail there, but pass in a development
    // bundle. The note doubles as the message of the failure.
    assert.ok(phone.isDevelopment || (modules <= 700 && views <= 100), notes.at(-1));
  },

  'the splash, then the tabs; the back key lays the app aside': async (traveller) => {
    const { open, until, back, toForeground, phone, services } = traveller;
    // Set before the app opens, since the splash could otherwise be gone before its status bar is
    // checked.
    await services.behave({ path: '/home/splash', kind: 'slow', isHeld: true });
    await open();
    await until('splash-screen');
    assert.equal(phone.statusBar, 'dark-content');
    await services.letGo('/home/splash');
    await until('bottom-tab-home');
    const [call] = await services.requests('/home/splash');
    assert.equal(call?.headers['x-device-os'], 'android');
    await back();
    // The app must have left the foreground first, or the last wait could be met by the tabs that
    // stood there all along.
    await until(() => !phone.isForeground);
    await toForeground();
    await until('bottom-tab-home');
  },

  'without a line it waits, and goes on by itself': async ({ open, read, findLine, until }) => {
    await open({ isOnline: false });
    await read('internet bağlantınızı');
    await findLine();
    await until('bottom-tab-home');
  },

  'a link opens its page, in the running app and in a closed one': async (traveller) => {
    const { open, until, openLink, read, back, phone } = traveller;
    await open();
    await until('bottom-tab-home');
    await openLink('zentravoya://kibris-otelleri');
    await read('Kıbrıs (');
    await back();
    await until('hotel-search-button');
    // A size of 0 is falsy, so the second opening waits for a first record.
    await until(() => phone.records.size);
    await open({ link: 'zentravoya://antalya-otelleri' });
    await read('Antalya (45)');
  },
};
