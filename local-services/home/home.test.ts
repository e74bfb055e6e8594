/** @jest-environment node */
import { banners, chips } from '../hotels/data/campaigns';
import { slugOf } from '../hotels/destinations';
import { findRoute } from '../hotels/page-routes';
import { winterPage } from '../hotels/winter';
import { campaignPages, categoryCampaigns, findConditions } from './data/campaign-pages';
import { homePage } from './home-page';
import { startUp } from './index';
import { homePages } from './variations';

/**
 * Index 0 is January. One page for each month brings the seasonal entries in as well, which a
 * single day would leave out.
 */
const everyMonth = Array.from({ length: 12 }, (_, month) => homePage(`2027-${String(month + 1).padStart(2, '0')}-15`));

/** The app opens these by their ending, without a look-up. */
const ownPages = ['zv-club', 'resmi-tatil-gunleri', 'kayak-merkezleri', 'kampanyalar', 'otel-kategorileri'];
/** Slugs that screens hand over by themselves. */
const fixed =
  'erken-rezervasyon-otelleri yurtici-oteller kibris-otelleri yurtdisi-turlar kultur-turlari gemi-turlari premium-oteller';

test('every link of the sample data leads somewhere', () => {
  const data = JSON.stringify([startUp(), everyMonth, winterPage(), campaignPages, banners, chips]);
  // Takes the values of names that end in "link", or that are just "url" or "slug", in capitals or
  // not. `webLink` and `buttonLink` count, `buttonUrl` doesn't. Empty values are passed over.
  const found = [...data.matchAll(/"(?:\w*link|url|slug)":"([^"]+)"/gi)].map(([, link]) => link!);
  const links = [...new Set([...found, ...fixed.split(' ')])].filter((link) => !ownPages.includes(slugOf(link)));
  // Without this, a pattern that finds nothing would let the next check pass on an empty list.
  expect(links.length).toBeGreaterThan(60);
  // Comparing with an empty list makes a failure print the links that lead nowhere.
  expect(links.filter((link) => !findRoute(link).type)).toEqual([]);
});

test('every month has something in each section, and nothing out of season', () => {
  for (const [
    i,
    { homepageOpportunitySlide: slides = [], homepageOpportunityCard: cards = [] },
  ] of everyMonth.entries()) {
    expect(slides.length).toBeGreaterThan(2);
    expect(cards.length).toBeGreaterThan(2);
    const offersSnow = slides.some(({ webLink }) => webLink === '/kayak-otelleri');
    // Snow is offered from December to March. The index stands on both sides only so that a
    // failure tells the month.
    expect([i, offersSnow]).toEqual([i, i === 11 || i < 3]);
  }
});

test('campaigns have conditions, and texts on either side of what is shown whole', () => {
  for (const { webLink } of campaignPages.campaignsData!) expect(findConditions(webLink)).toHaveLength(1);
  // An unknown address gives an empty list, not an error.
  expect(findConditions('/kampanyalar/gecen-yil')).toEqual([]);
  expect(categoryCampaigns.slice(0, 2).map(({ content }) => content?.length)).toEqual([400, 401]);
});

test('the home page comes in other sizes too', () => {
  const count = ({ homepageInfoCard, homepageUndecidedArea }: ReturnType<typeof homePage>) => [
    homepageInfoCard?.length,
    homepageUndecidedArea?.[0]?.content?.length,
  ];
  // The cut reaches nested lists too, so the one area that is left has a single hotel type.
  expect(count(homePages.withOneEach())).toEqual([1, 1]);
  // Shorter lists are repeated until they have 20 entries, at both levels.
  expect(count(homePages.withMany())).toEqual([20, 20]);
  expect(homePages.withLongTexts().homepageOpportunitySlide?.[0]?.title).toMatch(/^<p>.{60,}<\/p>$/);
});
