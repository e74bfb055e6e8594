import { settings } from '@/core/settings';

const isOwn = (host = settings.SITE_DOMAIN) => `.${host}`.endsWith(`.${settings.SITE_DOMAIN}`);

/**
 * Removes the slash, campaign's tag or anchor that may end a path or an address of the agency's site. Foreign addresses
 * stay whole.
 */
export const trimAddress = (address: string) =>
  isOwn(/^https?:\/\/([^/?#]*)/i.exec(address)?.[1]) ? address.replace(/\/?([?#].*)?$/, '') : address;
