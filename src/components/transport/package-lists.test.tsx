import { render, screen } from '@testing-library/react-native';

import { buildStay } from '@/core/helpers/stay';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import { press } from '@/testing/render-screen';

import { DynamicPackFlightList } from './dynamic-pack-flight-list';
import { DynamicPackTransferList } from './dynamic-pack-transfer-list';
import { SelectedTransportOptions } from './selected-transport-options';

const flight = (id: number, rest: Partial<PackageFlight> = {}): PackageFlight => ({
  id,
  className: 'EKONOMİ',
  classCode: 'Y',
  legs: [{ departureTime: `0${id}:00`, arrivalTime: '12:00' }],
  totalPrice: 1500,
  currency: 'TL',
  ...rest,
});

const transfer = (id: string, type?: string): PackageTransfer => ({ id, type, totalPrice: 500, currency: 'TL' });

const onSelect = jest.fn();
const offers = (kind: string) => screen.queryAllByTestId(new RegExp(`^package-outbound-${kind}-\\d$`)).length;

const journey = { stay: buildStay('2027-07-03', '2027-07-07', 'slice'), customersText: '2 Yetişkin' };

beforeEach(() => onSelect.mockReset());

test('a choice folds the flights again, also over the chosen one', async () => {
  const flights = [1, 2, 3, 4, 5, 6].map((id) => flight(id, { isSelected: id === 1 }));
  render(<DynamicPackFlightList journey={journey} type="outbound" availableFlights={flights} onSelect={onSelect} />);
  expect(screen.getByText('03 Temmuz 2027 Cumartesi')).toBeOnTheScreen();
  expect(offers('flight')).toBe(5);

  await press('package-outbound-flight-list-toggle');
  await press('package-outbound-flight-5');
  expect(onSelect).toHaveBeenCalledWith(flights[5]);
  expect(offers('flight')).toBe(5);
  expect(screen.queryByText('Uçuş Seçildi')).toBeNull();

  await press('package-outbound-flight-list-toggle');
  expect(screen.getByText('Uçuş Seçildi')).toBeOnTheScreen();
  expect(screen.getByTestId('package-outbound-flight-5')).toBeDisabled();
});

test('the caller’s flight is the chosen one, be its id a text or a number', () => {
  const flights = [flight(1, { isSelected: true }), flight(2)];
  render(
    <DynamicPackFlightList
      journey={journey}
      type="outbound"
      availableFlights={flights}
      packageFlight={{ id: '2' }}
      onSelect={onSelect}
    />,
  );
  expect(screen.getByTestId('package-outbound-flight-1')).toHaveTextContent('Uçuş Seçildi');
  expect(screen.getByTestId('package-outbound-flight-0')).toHaveTextContent('Uçuşu Seç');
});

test('business class alone', async () => {
  const flights = [1, 2, 3, 4, 5, 6].map((id) => flight(id, id === 6 ? { classCode: 'Business' } : {}));
  const { rerender } = render(
    <DynamicPackFlightList journey={journey} type="outbound" availableFlights={flights} onSelect={onSelect} />,
  );
  await press('package-outbound-flight-business');
  expect(offers('flight')).toBe(1);
  expect(screen.queryByText('Daha Fazla Uçuş Gör')).toBeNull();

  rerender(
    <DynamicPackFlightList
      journey={journey}
      type="outbound"
      availableFlights={flights.slice(0, 5)}
      onSelect={onSelect}
    />,
  );
  expect(screen.getByText('Uygun uçuş bulunamadı.')).toBeOnTheScreen();
  await press('package-outbound-flight-business');
  expect(offers('flight')).toBe(5);
});

test('a flight with a stop tells when it leaves and when it is there, and its first leg in detail', async () => {
  const legs = [
    { departureTime: '07:15', arrivalTime: '08:45', flightCode: 'ZV 1' },
    { departureTime: '10:00', arrivalTime: '11:30', flightCode: 'ZV 2' },
  ];
  render(
    <DynamicPackFlightList
      journey={journey}
      type="return"
      availableFlights={[flight(1, { legs })]}
      onSelect={onSelect}
    />,
  );
  expect(screen.getByText('07 Temmuz 2027 Çarşamba')).toBeOnTheScreen();
  for (const text of ['07:15', '11:30', 'Aktarmalı Uçuş']) expect(screen.getByText(text)).toBeOnTheScreen();

  await press('package-return-flight-0-detail');
  expect(screen.getByText('ZV 1')).toBeOnTheScreen();
  await press('flight-detail-close');
  expect(screen.queryByTestId('flight-detail')).toBeNull();
});

test('the chosen transfer follows the caller; one without a name takes a place and is not drawn', async () => {
  const transfers = [transfer('7'), transfer('8', 'Servis'), transfer('9', 'Özel Araç')];
  const list = (id: number) => (
    <DynamicPackTransferList
      journey={journey}
      type="outbound"
      departure="Havalimanı"
      arrivel="Otel"
      availableTransfers={transfers}
      packageTransfer={{ id }}
      onSelect={onSelect}
    />
  );
  const { rerender } = render(list(8));
  expect(screen.getByText('Havalimanı → Otel')).toBeOnTheScreen();
  expect(offers('transfer')).toBe(1);
  await press('package-outbound-transfer-1');
  expect(onSelect).toHaveBeenCalledWith(transfers[1]);

  await press('package-outbound-transfer-list-toggle');
  expect(screen.getByTestId('package-outbound-transfer-1')).toHaveTextContent('Transfer Seçildi');
  rerender(list(9));
  expect(screen.getByTestId('package-outbound-transfer-2')).toHaveTextContent('Transfer Seçildi');
});

test('a booking’s transport can only be read', () => {
  const legs = {
    departureFlight: flight(1),
    departureTransfer: null,
    returnFlight: null,
    returnTransfer: transfer('9', 'Özel Araç'),
  };
  render(<SelectedTransportOptions journey={journey} transportState={legs} forConfirm />);
  expect(screen.getAllByRole('heading').map((heading) => heading.props.children)).toEqual([
    'Tesise Gidiş',
    'Tesisten Dönüş',
  ]);
  expect(screen.getByText('Tesis → Havalimanı')).toBeOnTheScreen();
  expect(screen.getByText('500 TL')).toBeOnTheScreen();
  expect(screen.getAllByRole('button').map(({ props }) => props.testID)).toEqual(['package-outbound-flight-0-detail']);
});
