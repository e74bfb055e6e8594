import { appApiClient } from './app-api-client';
import { HotelAPI } from './hotel-api';

test('what should be a list and is none counts as missing, and the hotel stays', async () => {
  const hotel = { id: 7, hotelName: 'Deniz Otel', notes: '', cards: {}, galleryList: [{ dynamicUrl: 'a.jpg' }] };
  const answer = { items: [hotel, { hotel }], bankCampaigns: '', components: { imageBanners: 0 }, totalRows: 2 };
  jest.spyOn(appApiClient, 'post').mockResolvedValue(answer);
  const read = { id: 7, hotelName: 'Deniz Otel', galleryList: [{ dynamicUrl: 'a.jpg' }] };
  expect(await HotelAPI.hotelSearch({} as never)).toEqual({
    items: [read, { hotel: read }],
    components: {},
    totalRows: 2,
  });
});
