import { digitsOf } from '@/core/helpers/phone';
import { links } from '@/platform/links';

/** Opens an address outside the app, if the phone can. */
export const openOutside = (address: string) => void links.openAddress(address).catch(() => {});

/** Opens the dialler with a number as it is displayed. */
export function handleCallPhone(phone: string) {
  const digits = digitsOf(phone);
  if (digits) openOutside(`tel:${digits}`);
}
