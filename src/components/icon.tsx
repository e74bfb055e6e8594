import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Drawing } from '@/icons/drawing';

import { colors } from './colors';

/** Icons of menus and account rows. */
export const icons = [
  'AccountIcon',
  'AccountGroupIcon',
  'ReservationIcon',
  'WalletIcon',
  'ReviewIcon',
  'FavoritesIcon',
  'PayProgramIcon',
  'PayMethodIcon',
  'CloseButtonIcon',
  'CouponIcon',
  'QuestionIcon',
  'SaleOfficeIcon',
  'ContactIcon',
  'CallerPhoneIcon',
  'AboutUsIcon',
  'LogoutIcon',
  'RightArrowIcon',
  'ZvClubMenu',
  'DownArrowIcon',
  'TabIcon',
] as const;

interface IconProps extends Omit<ComponentProps<typeof Drawing>, 'name'> {
  /** A name outside `icons` draws an empty view. */
  name: string;
  size?: number;
}

export function Icon({ name, size, color = colors.ink, ...rest }: IconProps) {
  const known = icons.find((icon) => icon === name);
  return known ? <Drawing name={known} height={size} color={color} {...rest} /> : <View />;
}
