/*
 * Runs the conditions screen with both CampaignAPI calls mocked, and looks at what is shown, what
 * the store holds and which route is open. The cases cover answers arriving out of order, an
 * answer of null, and the way from a card through the sheet to the next conditions page.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { CampaignConditionsAnswer, CampaignsData } from '@/core/records/campaign';
import { CampaignAPI } from '@/core/services/campaign-api';
import { store } from '@/core/store';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { CampaignConditionsScreen } from './campaign-conditions-screen';

const conditions = jest.spyOn(CampaignAPI, 'getConditions');
const campaigns = jest.spyOn(CampaignAPI, 'getCampaigns');
/**
 * The webLink is the address that the last test expects as the url of the next page.
 */
const card = { categoryId: 1, showType: 'card', webLink: '/banka', cardTitle: 'Peşin fiyatına 9 taksit' } as const;

const open = (url: string) => renderScreen(CampaignConditionsScreen, { url } as never);

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  campaigns.mockResolvedValue({ campaignsData: [card] });
});

test("another campaign's conditions never stand under an address, not even late", async () => {
  // Keeps the resolver of each request under its url, so that the test chooses when and in which
  // order the answers come.
  const answers: Record<string, (answer: CampaignConditionsAnswer) => void> = {};
  conditions.mockImplementation(({ url }) => new Promise((resolve) => (answers[url] = resolve)));
  const answer = (url: string) => act(async () => answers[url]?.({ campaignDetail: [{ cardTitle: `of ${url}` }] }));

  open('a');
  await answer('a');
  expect(screen.getByText('of a')).toBeOnTheScreen();
  act(() => navigationRef.setParams({ url: 'b' } as never));
  expect(screen.queryByText('of a')).toBeNull();
  // The request for b is still open at this point. Answering c before b makes b the late one,
  // which must not replace what c shows.
  act(() => navigationRef.setParams({ url: 'c' } as never));
  await answer('c');
  await answer('b');
  expect(screen.getByText('of c')).toBeOnTheScreen();
  expect(screen.queryByText('of b')).toBeNull();
});

test('an answer without anything in it is told as a failure', async () => {
  conditions.mockResolvedValue({ campaignDetail: [{ cardTitle: 'Koşullar' }] });
  // The conditions answer is good here, yet the null beside it fails the whole load. The loader
  // has to be hidden in that case as well.
  campaigns.mockResolvedValue(null as unknown as CampaignsData);
  open('a');
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(store.getState().alert.msg).toBe('Beklenmedik bir hata oluştu.');
  expect(store.getState().loader.show).toBe(false);
});

// The mocked campaign is of kind 'card' and the route names no kind, so it appears in both lists.
// Opened from the holiday list it is expected as 'accordion', because that list sets the kind
// anew.
test.each([
  ['payment-campaign-0', 'card'],
  ['holiday-campaign-0', 'accordion'],
])('%s leads on to the conditions among its like', async (button, showType) => {
  conditions.mockResolvedValue({});
  open('a');
  await act(() => jest.advanceTimersByTimeAsync(0));
  await press(button);
  await press('campaign-sheet-details-button');
  expect(openRoute()).toMatchObject({
    name: 'HotelModal',
    params: { screen: 'CampaignConditionsScreen', params: { url: '/banka', showType } },
  });
});
