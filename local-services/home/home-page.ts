/*
 * Puts together the home page for one day. Cards, slides and hotel lists pass through the season
 * filter, which drops those out of season and removes their `months`; the tour sections and the
 * hotel types are the same all year. Hotels and their numbers are looked up by the very address
 * that a section links to, so a list and its link belong together.
 */
import type { HomeHotel, HomepageData, HotelTypeCard, OpportunityCategory } from '@/core/records/home';
import { hotelCount, sampleHotels } from '../hotels/lookups';
import { today } from '../hotels/stay';
import { infoCards, promotionCards, slides } from './data/promotions';
import { tourArea, tourTabs } from './data/tour-tabs';
import { inSeason, type Months } from './season';

type Spell = (hotel: HomeHotel) => HomeHotel;

/** Ways in which the lists of the page write a hotel. */
const spellings: Spell[] = [
  (hotel) => hotel,
  ({ scoreText, ...hotel }) => ({ ...hotel, score: String(hotel.score ?? '').replace('.', ',') }),
  ({ title, isPremium, ...hotel }) => ({ ...hotel, IsPremium: isPremium }),
  ({ hotelName, id, ...hotel }) => ({ ...hotel, id, hotelId: id }),
];

/**
 * Without `months` a list is offered all year, since the filter then takes January to December. A
 * first month after the last runs over the new year: [11, 5] means November to May.
 */
const hotelList = (id: number, title: string, webLink: string, months?: Months) => ({
  id,
  title,
  webLink,
  months,
  hotels: sampleHotels(webLink).map((hotel, i) => {
    // Their cards are upright.
    const photoUrl = hotel.photoUrl?.replace('960x475', '520x600');
    // The styles take turns: hotels 0 and 4 stay as they are, 1 has a score like "8,7" as text and
    // no `scoreText`, 2 has `IsPremium` and no title, 3 repeats its id as `hotelId` and has no
    // `hotelName`. Each gets a copy with the new photo, so the hotel from the look-up isn't
    // changed.
    return spellings[i % spellings.length]!({ ...hotel, photoUrl });
  }),
});

const hotelType = (id: number, title: string, slug: string, picture: string): HotelTypeCard => ({
  id,
  title,
  slug,
  image: `/images/banners/480x560/${picture}`,
  resultCount: hotelCount(slug),
});

/**
 * Only the month of `day` counts. In July the beach list remains, while early booking, skiing and
 * thermal hotels drop out.
 */
export const homePage = (day = today()): HomepageData => ({
  homepageInfoCard: inSeason(infoCards, day),
  homepageOpportunitySlide: inSeason(slides, day),
  homepageOpportunityCard: inSeason(promotionCards, day),
  homepageSummerOpportunityCategory: inSeason<OpportunityCategory>(
    [
      { id: 401, title: 'Son Gezdiğiniz Oteller', hotels: [] },
      hotelList(402, 'Erken Rezervasyon Fırsatları', '/erken-rezervasyon-otelleri', [11, 5]),
      hotelList(407, 'Denize Sıfır Oteller', '/denize-sifir-oteller', [5, 10]),
      hotelList(406, 'Kayak Tatili', '/kayak-otelleri', [12, 3]),
      hotelList(403, 'Kıbrıs’ta Tatil', '/kibris-otelleri'),
      hotelList(404, 'Termal Tatil', '/termal-otelleri', [9, 5]),
      hotelList(405, 'Premium Oteller', '/premium-oteller'),
    ],
    day,
  ),
  homepageTourArea: [tourArea],
  HomepageTourCategoryResource: tourTabs,
  homepageUndecidedArea: [
    {
      title: 'Henüz Karar Veremedin mi?',
      subtitle: 'Sana uygun tatili birlikte bulalım',
      content: [
        hotelType(601, 'Her Şey Dahil', '/her-sey-dahil-oteller', 'havuz-her-sey-dahil'),
        hotelType(602, 'Denize Sıfır', '/denize-sifir-oteller', 'deniz-denize-sifir'),
        hotelType(603, 'Butik Oteller', '/butik-oteller', 'kasaba-butik'),
        hotelType(604, 'Termal Oteller', '/termal-otelleri', 'termal-oteller'),
        hotelType(605, 'Kayak Otelleri', '/kayak-otelleri', 'kar-kayak'),
        hotelType(606, 'Şehir Otelleri', '/sehir-otelleri', 'sehir-otelleri'),
        hotelType(607, 'Yetişkin Otelleri', '/yetiskin-otelleri', 'koy-yetiskin'),
        hotelType(608, 'Evcil Hayvan Dostu', '/evcil-hayvan-dostu-oteller', 'cam-evcil-hayvan'),
      ],
    },
  ],
});
