import { colors } from '@/components/colors';

import { PhoneField, type PhoneFieldProps } from './phone-field';

export function CustomPhoneInput(props: PhoneFieldProps & { backColor?: string }) {
  return <PhoneField {...props} />;
}

export function CustomPhoneInput2(props: PhoneFieldProps & { backColor?: string }) {
  return <PhoneField {...props} color={colors.ink} />;
}

export function CustomPhoneInputNew(props: PhoneFieldProps) {
  return <PhoneField {...props} hidesCallingCode backColor={colors.white} />;
}
