import { attribution } from '@/platform/attribution';

import { createLinkIntake } from './link-intake';

jest.mock('@/platform/attribution', () => ({ attribution: { reportLink: jest.fn(), resolveLink: jest.fn() } }));

const shortLink = (name: string) => `https://zentravoya.link.example/${name}`;

/** An intake whose routings and short links are finished by hand. */
function setUp() {
  const routed: string[] = [];
  const state = { canRoute: true, finishRouting: () => {} };
  const targets = new Map<string, (target: string | null) => void>();
  jest
    .mocked(attribution.resolveLink)
    .mockImplementation((link) => new Promise((resolve) => targets.set(link, resolve)));
  const intake = createLinkIntake({
    canRoute: () => state.canRoute,
    route(link) {
      routed.push(link);
      return new Promise((resolve) => (state.finishRouting = resolve));
    },
  });
  const resolveLink = async (link: string, target: string | null) => {
    targets.get(link)?.(target);
    await jest.advanceTimersByTimeAsync(0);
  };
  const open = (link: string) => intake.handleDeepLinkSafely(link, 'URL_EVENT');
  return { intake, open, routed, resolveLink, state };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.advanceTimersByTime(10_000);
});

test('of the links that come during the splash only the newest opens, after the tabs', async () => {
  const { open, routed, state } = setUp();
  state.canRoute = false;
  open('a');
  open(' b ');
  await jest.advanceTimersByTimeAsync(5000);
  expect(routed).toEqual([]);
  expect(attribution.reportLink).toHaveBeenCalledTimes(2);

  state.canRoute = true;
  await jest.advanceTimersByTimeAsync(50);
  expect(routed).toEqual(['b']);
  expect(jest.getTimerCount()).toBe(0);
});

test.each(['https://site.example/user/reset/key', 'zentravoya://payment/key', shortLink('reservation/activate/key')])(
  'the attribution service hears nothing of %s, which opens an account page',
  (link) => {
    const { open, routed } = setUp();
    open(link);
    expect(routed).toEqual([link]);
    expect(attribution.reportLink).not.toHaveBeenCalled();
    expect(attribution.resolveLink).not.toHaveBeenCalled();
  },
);

test('links are routed one at a time', async () => {
  const { open, routed, state } = setUp();
  ['a', 'b', 'c'].forEach(open);
  expect(routed).toEqual(['a']);
  state.finishRouting();
  await jest.advanceTimersByTimeAsync(50);
  expect(routed).toEqual(['a', 'c']);
});

test('a link that is delivered twice opens once', async () => {
  const { intake, open, routed, state } = setUp();
  intake.handleDeepLinkSafely('twice', 'COLD_START');
  state.finishRouting();
  await jest.advanceTimersByTimeAsync(1999);
  open('twice');
  expect(routed).toEqual(['twice']);
  await jest.advanceTimersByTimeAsync(1);
  open('twice');
  expect(routed).toEqual(['twice', 'twice']);
});

test('a short link opens where it leads, or as it came', async () => {
  const { open, routed, resolveLink, state } = setUp();
  open(shortLink('a'));
  expect(routed).toEqual([]);
  await resolveLink(shortLink('a'), 'https://site.example/x');
  state.finishRouting();
  open(shortLink('b'));
  await resolveLink(shortLink('b'), null);
  expect(routed).toEqual(['https://site.example/x', shortLink('b')]);
});

test.each(['handleDeepLinkSafely', 'openPushed'] as const)(
  'a short link that is resolved late replaces no newer one (%s)',
  async (take) => {
    const { intake, open, routed, resolveLink, state } = setUp();
    open(shortLink('old'));
    intake[take]('new', 'URL_EVENT');
    state.finishRouting();
    await resolveLink(shortLink('old'), 'late');
    expect(routed).toEqual(['new']);
  },
);

test('nothing is routed once the navigator is gone', async () => {
  const { intake, open, routed, state } = setUp();
  state.canRoute = false;
  open('gone');
  intake.stop();
  state.canRoute = true;
  await jest.advanceTimersByTimeAsync(1000);
  expect(routed).toEqual([]);
});
