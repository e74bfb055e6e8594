/*
 * Tries the shared controls on a gallery page of their own, built apart from the app, where a tab
 * leads to each group of them. The tests open a group, work its controls by mouse or keyboard, and
 * read the outcome from the control itself or from notes that the gallery writes beside it. Tests
 * that steer time install the fake clock before the page opens, so that the page's timers run on
 * it. The local services come in where a control sends something, as the code dialog and the
 * hearts do.
 */
import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, store, test } from './app';

// The page of all shared controls: node scripts/gallery.mjs
test.use({ dist: '.cache/gallery' });

async function openGallery(page: Page) {
  // A missing build is answered with 503. Stopping here names the command to run, where the tests
  // would otherwise wait in vain for a tab.
  const answer = await page.goto('/');
  if (answer?.status() === 503) throw new Error('The gallery is not built yet: node scripts/gallery.mjs');
}

async function openGroup(page: Page, group: string) {
  await openGallery(page);
  await page.getByTestId(`tab-${group}`).click();
}

test.describe('the code dialog', () => {
  const part = (page: Page, name: string) => page.getByTestId(`otp-verify-modal-${name}`);
  const sendPath = '/member/send-sms-confirmation';

  async function enter(page: Page, code: string) {
    await part(page, 'hidden-input').fill(code);
    await part(page, 'verify-button').click();
  }

  test('locks after three wrong codes, and begins anew when it is opened again', async ({ page, services }) => {
    await openGroup(page, 'dialogs');
    await page.getByTestId('open-otp').click();
    // Waiting for 2:59 shows that the countdown runs. After the second opening 3:00 is expected
    // instead, so the clock must start from the full time again.
    await expect(part(page, 'timer')).toHaveText('Kalan süre: 2:59');
    await expect(part(page, 'hidden-input')).toBeFocused();
    for (const code of ['111111', '222222', '333333']) {
      await enter(page, code);
      await expect(part(page, 'error-message')).toBeVisible();
    }
    await expect(part(page, 'verify-button')).toBeHidden();

    await part(page, 'close-button').click();
    await page.getByTestId('open-otp').click();
    await expect(part(page, 'timer')).toHaveText('Kalan süre: 3:00');
    await expect(part(page, 'error-message')).toBeHidden();
    // One message for each opening of the dialog; the three wrong codes ask for no further one.
    expect(await services.requests(sendPath)).toHaveLength(2);

    await enter(page, '123456');
    await expect(part(page, 'timer')).toBeHidden();
    // The first closing is noted as `exit`, the second with the code that was accepted.
    await expect(page.getByTestId('open-otp-notes')).toHaveText('exit, 123456');
  });

  test('stays when no code could be sent, and its clock stands', async ({ page, services }) => {
    await services.behave({ path: sendPath, kind: 'refuse', message: 'Kod gönderilemedi.', times: 1 });
    await page.clock.install();
    await openGroup(page, 'dialogs');
    await page.getByTestId('open-otp').click();
    await expect(page.getByTestId('alert-modal')).toContainText('Kod gönderilemedi.');
    await page.getByTestId('alert-modal-ok-button').click();
    // Five seconds would bring a running countdown down to 2:55 or less.
    await page.clock.runFor(5000);
    await expect(part(page, 'timer')).toHaveText('Kalan süre: 3:00');
  });
});

test('two hearts pressed in a row both stay filled', async ({ page, services }) => {
  // Signs in as a member from the services' own data, and does so before the page opens, because
  // the gallery has to find the account when it starts.
  const { id: memberId, loginId: memberLoginId } = members[0]!;
  await store(page, { account: { isLogin: true, user: { memberId, memberLoginId } } });
  // Holds the answers back until `letGo`, so that the second heart is pressed while the first is
  // still waiting. An answer to one must not undo the other.
  await services.behave({ path: '/member/favorites-edit', kind: 'slow', isHeld: true });
  await openGroup(page, 'lists');
  const hearts = ['first', 'second'].map((name) => page.getByTestId(`${name}-favorite-button`));
  for (const heart of hearts) await heart.click();
  await services.letGo('/member/favorites-edit');
  for (const heart of hearts) await expect(heart).toHaveAttribute('aria-pressed', 'true');
  expect(await services.requests('/member/favorites-edit')).toHaveLength(2);
});

test('a picker holds on to the old choice until the new one is confirmed', async ({ page }) => {
  await openGroup(page, 'pickers');
  const field = page.getByTestId('city');
  const choose = async (city: string, then: string) => {
    await field.click();
    await page.getByTestId(`city_modal-item-${city}`).click();
    // The corner is pressed because the middle of the backdrop, where a click lands by default,
    // can lie under the picker's own window.
    await page.getByTestId(`city_modal-${then}`).click({ position: { x: 10, y: 10 } });
  };
  await choose('Muğla', 'done-button');
  await expect(field).toHaveText('Muğla');
  // Adana is marked but not confirmed, so closing by the backdrop has to bring Muğla back.
  await choose('Adana', 'backdrop');
  await expect(page.getByTestId('city_modal')).toBeHidden();
  await expect(field).toHaveText('Muğla');
});

test('a sheet follows its handle, and only that', async ({ page }) => {
  await openGroup(page, 'dialogs');
  const sheet = page.getByTestId('bottom-sheet');
  // Waits until the sheet's lower edge meets that of the window, which is where it lies when open.
  // Polling bridges the movement, and rounding evens out fractions of a pixel.
  const rests = () =>
    expect
      .poll(async () => {
        const { y, height } = (await sheet.boundingBox())!;
        return Math.round(y + height);
      })
      .toBe(page.viewportSize()!.height);

  async function open() {
    await page.getByTestId('open-sheet').click();
    await rests();
  }
  async function drag(from: string, distance: number) {
    const { x, y, width } = (await page.getByTestId(from).boundingBox())!;
    await page.mouse.move(x + width / 2, y + 8);
    await page.mouse.down();
    // Jumps to one pixel before the goal, 59 of 60. The last pixel follows after the pause, so the
    // speed at release is about one pixel in 50 ms and the distance alone decides.
    await page.mouse.move(x + width / 2, y + 8 + distance - 1);
    // Slow enough at the end to be no flick.
    await page.waitForTimeout(50);
    await page.mouse.move(x + width / 2, y + 8 + distance);
    await page.mouse.up();
  }

  await open();
  // Pulled by the handle, 60 pixels let the sheet spring back and 150 close it. The same 150 on
  // its content must leave it where it is.
  await drag('bottom-sheet-handle', 60);
  await rests();
  await drag('sheet-content', 150);
  await rests();
  await drag('bottom-sheet-handle', 150);
  await expect(sheet).toBeHidden();

  await open();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  // One note for the drag and one for Escape: a closing is reported once, whichever way it came
  // about.
  await expect(page.getByTestId('open-sheet-notes')).toHaveText('closed, closed');
});

test('dates: three weeks at the most, nothing before the first day, applied once', async ({ page }) => {
  // Fixes today, so that March 2027 is on show and the 5th isn't in the past.
  await page.clock.install({ time: '2027-03-01T12:00:00' });
  await openGroup(page, 'lists');
  const day = (date: number) => page.getByTestId(`calendar-day-2027-03-${String(date).padStart(2, '0')}`);
  const nights = page.getByTestId('calendar-nights-count');

  await day(5).click();
  // From the 5th, 21 nights end on the 26th; the 27th would be the 22nd night.
  await expect(day(26)).toBeEnabled();
  await expect(day(27)).toBeDisabled();
  // An earlier day neither becomes the end nor replaces the start.
  await day(2).click();
  await expect(page.getByTestId('calendar-selected-start-date')).toHaveText('Mart, 5');
  await expect(page.getByTestId('calendar-selected-end-date')).toBeHidden();

  // Pressing the start again keeps it, as the 26th then makes 21 nights. Once a range is complete,
  // the next press begins a new one: 5 to 8 is 3 nights.
  await day(5).click();
  await day(26).click();
  await expect(nights).toHaveText('21 gece seçildi.');
  await day(5).click();
  await day(8).click();
  await expect(nights).toHaveText('3 gece seçildi.');
  await page.getByTestId('calendar-apply-button').dblclick();
  // Lets timers that are still pending run out before the text is read, so a late second
  // application would have had its chance to show.
  await page.clock.runFor(3000);
  await expect(page.getByTestId('calendar-applied')).toHaveText('05.03.2027 - 08.03.2027');
});

test('by keyboard a card opens, and what lies on it opens alone', async ({ page }) => {
  await openGroup(page, 'dialogs');
  const presses = page.getByTestId('card-presses');
  await page.getByTestId('card').focus();
  await page.keyboard.press('Enter');
  await expect(presses).toHaveText('1');
  // The popover's button lies on the card, and key events bubble up to what is around them. If the
  // card took this Enter as its own, the count below would be 2.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toContainText('Solda duran kısa açıklama');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('popover-left')).toBeFocused();
  await expect(presses).toHaveText('1');
});

test('a slider turns by itself and without an end, but not for those who want no motion', async ({ page }) => {
  await page.clock.install();
  await openGroup(page, 'swipers');
  const seen = page.getByTestId('slider-pages');
  const wait = async (time: number) => {
    await page.clock.runFor(time);
    // The browser's own scrolling takes real time.
    await page.waitForTimeout(500);
    // Gives timers that were set while the page scrolled their turn as well.
    await page.clock.runFor(200);
  };
  // Reduced motion is in force until `emulateMedia` lifts it. Six seconds are longer than the five
  // after which the slider turns below, so an empty list means that it stood still.
  await wait(6000);
  await expect(seen).toBeEmpty();

  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // One page for every five seconds, and after the fourth comes the first again. Going back from
  // the first then leads to the fourth, so it is endless both ways.
  for (const pages of ['2', '2, 3', '2, 3, 4', '2, 3, 4, 1']) {
    await wait(5000);
    await expect(seen).toHaveText(pages);
  }
  await page.getByTestId('slider-previous').click();
  await wait(0);
  await expect(seen).toHaveText('2, 3, 4, 1, 4');
});

test('parts of a page are told when they come into view and leave it, but not when the page is covered', async ({
  page,
}) => {
  await openGroup(page, 'lists');
  const scrollTo = (top: number) =>
    page.getByTestId('in-view-scroll').evaluate((element, y) => (element.scrollTop = y), top);
  // Sorted, because the order in which the parts report isn't what is tested; the comparison still
  // notices a notice that is missing or doubled.
  const notices = async () => (await page.getByTestId('in-view-notes').textContent())!.split(', ').sort().join(' ');
  // At first A is in view and B and C report that they aren't. Scrolling to 100 adds B+, and
  // scrolling to 200 adds A- and C+.
  await expect.poll(notices).toBe('A+ B- C-');
  await scrollTo(100);
  await expect.poll(notices).toBe('A+ B+ B- C-');
  await scrollTo(200);
  await expect.poll(notices).toBe('A+ A- B+ B- C+ C-');

  // Hiding the root takes the parts off the screen without any scrolling, and showing it brings
  // them back. Each pause gives the browser time to report, and the notices must still be the
  // same.
  for (const display of ['none', 'flex']) {
    await page.locator('#root').evaluate((root, value) => (root.style.display = value), display);
    await page.waitForTimeout(100);
  }
  expect(await notices()).toBe('A+ A- B+ B- C+ C-');
});

test('an explanation higher than the window scrolls', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await openGroup(page, 'dialogs');
  await page.getByTestId('popover-long').click();
  const explanation = page.getByTestId('popover-long-content');
  await expect(explanation).toBeInViewport({ ratio: 1 });
  // The wheel scrolls what lies under the mouse, so the mouse has to be on the explanation first.
  await explanation.hover();
  await page.mouse.wheel(0, 1000);
  await expect(page.getByText('40. koşul')).toBeInViewport({ ratio: 1 });
});

test('windows have names, and hand the focus back', async ({ page }) => {
  await openGroup(page, 'dialogs');
  // Opened by keyboard, so the button holds the focus that closing the window has to give back.
  await page.getByTestId('open-warning').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Uyarı!' })).toBeVisible();
  await page.getByTestId('warning-modal-cancel-button').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('open-warning')).toBeFocused();

  await page.getByTestId('tab-lists').click();
  const list = page.getByTestId('dropdown-trigger');
  await list.focus();
  await page.keyboard.press('Enter');
  await page.getByTestId('dropdown-item-2').focus();
  await page.keyboard.press('Enter');
  await expect(list).toBeFocused();
  await expect(list).toContainText('Denize Sıfır Oteller');
});

test('a screen reader is told what a control is called and what was chosen', async ({ page }) => {
  await openGroup(page, 'fields');
  await expect(
    page.getByRole('checkbox', { name: /^VA Rude Üyelik Sözleşmesi'ni ve .+ onaylıyorum\.$/ }),
  ).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Adınız*' })).toBeVisible();

  await page.getByTestId('tab-pickers').click();
  // Looked up by its name anew at each use, so the last check also shows that the field is still
  // called Şehir after a city was chosen.
  const city = page.getByRole('combobox', { name: 'Şehir' });
  await city.click();
  await page.getByRole('dialog', { name: 'Şehir' }).getByRole('radio', { name: 'Muğla' }).click();
  await page.getByRole('button', { name: 'Tamamla' }).click();
  await expect(city).toHaveText('Muğla');
});

for (const width of [320, 820]) {
  test(`nothing is cut off on a screen ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 });
    await openGallery(page);
    for (const tab of await page.getByRole('tablist').first().getByRole('tab').all()) {
      await tab.click();
      expect(await page.evaluate(findCutTexts)).toEqual([]);
    }
  });
}

/** Finds texts that reach out of the element around them. */
function findCutTexts() {
  // `page.evaluate` sends the function's source to the browser, so it can use nothing that is
  // declared outside it.
  const reachesOut = (text: Element) => {
    const { left, right } = text.getBoundingClientRect();
    for (let around = text.parentElement; around; around = around.parentElement) {
      // What reaches out of an area that scrolls sideways can be scrolled to, so it isn't cut off.
      // The nearest element that settles the matter decides; those further out aren't looked at.
      if (around.scrollWidth > around.clientWidth && getComputedStyle(around).overflowX === 'auto') return false;
      const box = around.getBoundingClientRect();
      // The next page of a swiper isn't cut off, it is still to come.
      if (left >= box.right || right <= box.left) return false;
      // One pixel is allowed for fractions: in a box that ends at 100, a text ending at 100.6
      // passes and one ending at 102 is reported.
      if (left < box.left - 1 || right > box.right + 1) return true;
    }
    return false;
  };
  return [...document.querySelectorAll('#root [dir="auto"]')].filter(reachesOut).map((text) => text.textContent);
}
