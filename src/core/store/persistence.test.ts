class MockStorage {
  items = new Map<string, string>();
  getItem = async (key: string) => this.items.get(key) ?? null;
  setItem = async (key: string, value: string) => void this.items.set(key, value);
  removeItem = async (key: string) => void this.items.delete(key);
  onOtherTab = jest.fn<void, [key: string, listener: () => void]>();
}

const mockStorage = new MockStorage();
let mockSecrets: MockStorage | null = null;

jest.mock('@/platform/storage', () => ({ storage: mockStorage }));
jest.mock('@/platform/secret', () => ({
  get secretStore() {
    return mockSecrets;
  },
}));

/** A change not yet written would land in the storage of the next test. */
const running: { goToBackground(): Promise<void> }[] = [];
afterEach(() => Promise.all(running.splice(0).map((app) => app.goToBackground())));

/** Starts the app's store anew on what the storage holds. */
async function launch() {
  jest.resetModules();
  const { AppState } = jest.requireActual('react-native');
  const leave = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined });
  const core = {
    ...(await import('@/core/store')),
    ...(await import('@/core/store/account')),
    ...(await import('@/core/store/config')),
  };
  await core.persistor.restored;
  const app = {
    ...core,
    async goToBackground() {
      leave.mock.calls.forEach(([, listener]) => (listener as (state: string) => void)('background'));
      await new Promise((resolve) => setTimeout(resolve));
    },
  };
  running.push(app);
  return app;
}

const stored = () => JSON.parse(mockStorage.items.get('root') ?? 'null');

const member = {
  memberId: 7,
  memberLoginId: 'credential',
  name: 'Ada',
  surname: 'Deniz',
  nameSurname: 'Ada Deniz',
  email: 'ada@example.com',
  phoneNumber: '',
  isLoyaltyMember: false,
  loyaltyMemberId: 0,
  loyaltyPoint: 0,
  loyaltyDraftPoint: 0,
  gender: '',
};

beforeEach(() => {
  mockStorage.items.clear();
  mockSecrets = null;
});

it.each(['{"account":', 'null', '"text"', '[]', '{"account":5,"config":[]}'])(
  'starts as a guest on the damaged record %s',
  async (record) => {
    mockStorage.items.set('root', record);
    const { store, selectIsLogin, selectConfig } = await launch();
    expect(selectIsLogin(store.getState())).toBe(false);
    expect(selectConfig(store.getState())).toMatchObject({ version: '5.0.0', hotelMenu: [] });
  },
);

it('reads and changes a record that lacks members', async () => {
  mockStorage.items.set('root', '{"account":{"isLogin":true},"config":{"version":"5.3.1"}}');
  const app = await launch();
  const state = () => app.store.getState();
  expect(state().config).toEqual({ version: '5.3.1' });
  expect(state().account.user).toEqual({});
  expect(app.selectTourMenu(state())).toEqual([]);
  expect(app.selectUserFavs(state())).toEqual([]);
  expect(app.selectUser(state()).favoritesLastTwo).toEqual([]);
  expect(app.selectUser(state())).toBe(app.selectUser(state()));

  app.store.dispatch(app.setAccountLoyaltyPoint(5));
  app.store.dispatch(app.updateLastTwoComments({ productName: 'Otel' }));
  app.store.dispatch(app.setVisitedHotels({ id: 1, hotelName: 'Otel', photoUrl: '', isPremium: false }));
  expect(app.selectUser(state())).toMatchObject({ loyaltyPoint: 5, commentsLastTwo: [{ productName: 'Otel' }] });
  expect(app.selectVisitedHotels(state())).toHaveLength(1);
});

it('keeps member and configuration over a restart, and nothing else', async () => {
  const first = await launch();
  expect(first.persistor.isRestored()).toBe(true);
  first.store.dispatch(first.setLogin({ user: member, userFavs: [] }));
  first.store.dispatch(first.setEnvironment('development'));
  first.store.dispatch(
    first.setRegisterProcess({ ...first.noProcess, processType: 'login', memberLoginId: 'of the sign-up' }),
  );
  first.store.dispatch(first.setRedirectTo('Favorites'));
  await first.goToBackground();
  expect(Object.keys(stored())).toEqual(['account', 'config']);
  expect(stored().account).toMatchObject({ registerProcess: first.noProcess, redirectTo: null });

  const second = await launch();
  expect(second.selectIsLogin(second.store.getState())).toBe(true);
  expect(second.selectUser(second.store.getState())).toMatchObject(member);
  expect(second.selectEnvironment(second.store.getState())).toBe('development');
});

it('writes by itself soon after a change', async () => {
  const { store, setEnvironment } = await launch();
  store.dispatch(setEnvironment('development'));
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(stored().config.env).toBe('development');
});

it('follows a sign-out in another tab, and does not undo it', async () => {
  mockStorage.items.set('root', JSON.stringify({ account: { isLogin: true, user: member } }));
  const app = await launch();
  const hotel = { id: 1, hotelName: 'Otel', photoUrl: '', isPremium: false };
  mockStorage.items.set('root', JSON.stringify({ account: { isLogin: false, user: {}, visitedHotels: [] } }));
  mockStorage.onOtherTab.mock.lastCall![1]();
  await new Promise((resolve) => setTimeout(resolve));
  expect(app.selectIsLogin(app.store.getState())).toBe(false);

  app.store.dispatch(app.setVisitedHotels(hotel));
  await app.goToBackground();
  expect(stored().account).toMatchObject({ isLogin: false, visitedHotels: [hotel] });
});

describe('on a phone', () => {
  beforeEach(() => {
    mockSecrets = new MockStorage();
  });

  it('keeps the credential apart from the record', async () => {
    const first = await launch();
    first.store.dispatch(first.setLogin({ user: member, userFavs: [] }));
    await first.goToBackground();
    expect(mockStorage.items.get('root')).toContain('ada@example.com');
    expect(mockStorage.items.get('root')).not.toContain('credential');

    const second = await launch();
    expect(second.selectUser(second.store.getState()).memberLoginId).toBe('credential');
    second.store.dispatch(second.setLogout());
    await second.goToBackground();
    expect([...mockSecrets!.items.values()].join()).not.toContain('credential');
  });

  it('signs out a member whose credential is lost, and keeps the hotels seen', async () => {
    const visitedHotels = [{ id: 1 }];
    const account = { isLogin: true, user: { ...member, memberLoginId: '' }, visitedHotels };
    mockStorage.items.set('root', JSON.stringify({ account }));
    mockSecrets!.getItem = () => Promise.reject(new Error('The key is gone'));
    const { store, selectIsLogin, selectUser, selectVisitedHotels } = await launch();
    expect(selectIsLogin(store.getState())).toBe(false);
    expect(selectUser(store.getState()).memberId).toBe(0);
    expect(selectVisitedHotels(store.getState())).toEqual(visitedHotels);
  });
});
