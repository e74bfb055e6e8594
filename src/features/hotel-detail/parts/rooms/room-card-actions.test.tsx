/*
 * Checks, for combinations of action and handicap, which parts RoomCardActions draws and which
 * callback its button calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { RoomPrice } from '@/core/records/hotel-page';

import { RoomCardActions } from './room-card-actions';

/**
 * A code other than 'none' together with a detail, which is what brings up the warning.
 */
const closed = { code: 'stop', detail: 'Bu tarihlerde satışa kapalıdır' };

// Each case holds the fields of the price, the expected test IDs in drawing order, and the
// callback that a press should reach.
test.each<[Partial<RoomPrice>, string[], string | undefined]>([
  [{ action: 'reservation', handicap: { code: 'none', detail: '…' } }, ['room-reserve'], 'reserve'],
  [{ action: 'askandsell' }, ['room-reserve'], 'call'],
  [{ action: 'letwecall', handicap: { code: 'ask' } }, ['room-call-me'], 'call'],
  [{ action: 'hideprice', handicap: closed }, ['room-warning'], undefined],
  [{ action: 'reservation', handicap: closed }, ['room-reserve', 'room-warning'], 'reserve'],
  [{}, [], undefined],
])('%j offers %j', (given, shown, leadsTo) => {
  const heard: string[] = [];
  render(
    <RoomCardActions
      testID="room"
      roomPrice={{ price: 1, ...given }}
      onReserve={() => heard.push('reserve')}
      onCallBack={() => heard.push('call')}
    />,
  );
  expect(screen.queryAllByTestId(/^room-/).map(({ props }) => props.testID)).toEqual(shown);
  // Presses every button found. A warning has no button, so those cases leave the list of calls
  // empty.
  screen.queryAllByRole('button').forEach((button) => fireEvent.press(button));
  expect(heard).toEqual(leadsTo ? [leadsTo] : []);
});
