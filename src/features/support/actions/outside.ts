import { digitsOf } from '@/core/helpers/phone';
import { links } from '@/platform/links';

/** Hands an address to the phone. Where nothing opens it, nothing happens. */
export const openOutside = (address: string) => void links.openAddress(address).catch(() => {});

/** Opens the dialler with a number as it is shown. */
export function handleCallPhone(phone: string) {
  const digits = digitsOf(phone);
  if (digits) openOutside(`tel:${digits}`);
}
