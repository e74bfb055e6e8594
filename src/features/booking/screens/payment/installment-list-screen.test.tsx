import { act, screen, within } from '@testing-library/react-native';

import type { InstallmentBank } from '@/core/records/payment-calls';
import { HotelAPI } from '@/core/services/hotel-api';
import { showDialog } from '@/platform/dialog';
import { openRoute, press, renderScreen } from '@/testing/render-screen';

import { InstallmentListScreen } from './installment-list-screen';

jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn() }));
const fetchOptions = jest.spyOn(HotelAPI, 'fetchPaymentOptions');

const asked = { id: 7, type: 'hotel', currency: 'TL', price: 1000, contractType: 1 } as const;
const plan = { id: 1, installment: 1, amount: 1000, price: 1000, currency: 'TL' };
const bank = (groupId: number, options: InstallmentBank['options']) =>
  ({ groupId, bankId: groupId, bankName: `Banka ${groupId}`, cardName: '', options }) as InstallmentBank;

async function open() {
  renderScreen(InstallmentListScreen, asked);
  await act(async () => {});
}
const texts = (id: string) =>
  within(screen.getByTestId(id))
    .getAllByText(/./)
    .map(({ props }) => props.children);

test('one bank is open at a time, and tells each plan', async () => {
  const inEuros = { ...plan, id: 2, installment: 3, amount: 7, price: 21, currency: 'EUR' };
  fetchOptions.mockResolvedValue({
    installments: [
      bank(1, [{ ...plan, discountRate: 12.5 }, inEuros]),
      bank(2, [{ ...plan, installment: undefined as never }, plan]),
    ],
  });
  await open();
  expect(fetchOptions.mock.lastCall![0]).toEqual(asked);
  await press('installment-bank-header', 0);
  expect(texts('installment-option-0')).toEqual(['Tek Çekim', '%12.5', '1.000,00 TL']);
  expect(texts('installment-option-1')).toEqual(['3 Taksit', '3 x 7,00 EUR', '21,00 EUR']);
  await press('installment-bank-header', 1);
  expect(screen.queryByTestId('installment-details-0')).toBeNull();
  expect(texts('installment-option-0')).toEqual(['Tek Çekim', '1.000,00 TL']);
  await press('installment-bank-header', 1);
  expect(screen.queryByTestId('installment-details-1')).toBeNull();
});

test('no plans are told, and a failure leads back', async () => {
  fetchOptions.mockResolvedValue({});
  await open();
  expect(screen.getByText('Taksit Seçeneği Bulunmamaktadır')).toBeOnTheScreen();
  screen.unmount();

  fetchOptions.mockRejectedValue(new Error());
  await open();
  expect(openRoute().name).toBe('Below');
  expect(showDialog).toHaveBeenCalledWith('Uyarı', expect.stringContaining('Taksit seçenekleri alınamadı.'));
});
