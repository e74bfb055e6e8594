/*
 * Checks which history cards answer a press on their badge, where the popup then lies, and that a
 * press beside it closes it. Both cards are rendered together, and the earned one must be pressed
 * first, while measure still has no calls.
 */
import { act, screen } from '@testing-library/react-native';

import { measure } from '@/components/dialogs/measured-overlay';
import { press, renderScreen } from '@/testing/render-screen';

import { HistoryCard } from './history-card';

// Only measure is replaced, and it answers at once with a fixed frame; the overlay itself stays
// real.
jest.mock('@/components/dialogs/measured-overlay', () => ({
  ...jest.requireActual('@/components/dialogs/measured-overlay'),
  measure: jest.fn((_, callback: (frame: object) => void) => callback({ x: 0, y: 100, width: 300, height: 90 })),
}));

const explanation = /rezervasyonunuz gerçekleştikten sonra/;

beforeEach(() => void jest.useFakeTimers());

test('only points that are still to come explain themselves', async () => {
  renderScreen(() => (
    <>
      <HistoryCard testID="earned" status="earned" pointAmount={100} />
      <HistoryCard testID="pending" status="pending" pointAmount={200} />
    </>
  ));
  await press('earned-badge');
  expect(measure).not.toHaveBeenCalled();
  await press('pending-badge');
  expect(screen.getByText(explanation)).toBeOnTheScreen();
  // From the mocked frame: left is max(0, 20) = 20, top is 100 + 90 / 2 - 5 = 140.
  expect(screen.getByTestId('info-popup')).toHaveStyle({ left: 20, top: 140 });
  // The window ignores presses beside it in its first moments.
  await act(() => jest.advanceTimersByTimeAsync(300));
  await press('info-popup-backdrop');
  expect(screen.queryByText(explanation)).toBeNull();
});
