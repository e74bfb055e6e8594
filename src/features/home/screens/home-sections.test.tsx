import { screen } from '@testing-library/react-native';

import type { HomepageData } from '@/core/records/home';
import { renderScreen, resetStore } from '@/testing/render-screen';

import { HomeSections } from './home-sections';

test('a section that cannot be drawn is left out, and the others stand', async () => {
  resetStore();
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const data = {
    homepageOpportunitySlide: [{ title: 7 }],
    homepageSummerOpportunityCategory: { 2: { id: 2 } },
    homepageOpportunityCard: [{ buttonText: 'Keşfet' }],
  };
  renderScreen(() => <HomeSections data={data as unknown as HomepageData} />);
  await screen.findByTestId('homepage-email-subscribe-input');
  expect(screen.getByText('Keşfet')).toBeTruthy();
  expect(reported).toHaveBeenCalled();
});
