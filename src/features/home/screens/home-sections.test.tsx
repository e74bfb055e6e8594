import { act, screen } from '@testing-library/react-native';

import type { HomepageData } from '@/core/records/home';
import { callMeService } from '@/core/services/call-me-service';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { HomeSections } from './home-sections';

const newsletter = (part: string) => `homepage-email-subscribe-${part}`;

test('an address that is corrected while the wrong one is on its way is registered, too, and then emptied', async () => {
  resetStore();
  const answers: (() => void)[] = [];
  const register = jest
    .spyOn(callMeService, 'sendNewsletterRequest')
    .mockImplementation(() => new Promise((resolve) => answers.push(() => resolve({ isSuccess: true }))));
  renderScreen(() => <HomeSections data={{}} />);
  await screen.findByTestId(newsletter('input'));
  const held = () => screen.getByTestId(newsletter('input')).props.value;
  await press(newsletter('checkbox'));
  for (const address of ['ada@exampel.com', 'ada@example.com']) {
    await type(newsletter('input'), address);
    for (let tap = 0; tap < 2; tap++) await press(newsletter('button'));
  }
  expect(register.mock.calls).toMatchObject([[{ email: 'ada@exampel.com' }], [{ email: 'ada@example.com' }]]);
  await act(async () => answers[0]!());
  expect(held()).toBe('ada@example.com');
  await act(async () => answers[1]!());
  expect(held()).toBe('');
});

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
