import { createContext, useContext, type ReactNode } from 'react';

import { defaultHotelTheme, premiumHotelTheme } from './themes';

const HotelThemeContext = createContext(defaultHotelTheme);

/** Draws everything inside in the look of premium hotels or of the others. Set by a card, a list or a page. */
export function HotelLook({ isPremium, children }: { isPremium: boolean; children: ReactNode }) {
  return <HotelThemeContext value={isPremium ? premiumHotelTheme : defaultHotelTheme}>{children}</HotelThemeContext>;
}

/** Colours of the surrounding look; `isPremium` is for what differs in more than colours. */
export const useHotelTheme = () => useContext(HotelThemeContext);
