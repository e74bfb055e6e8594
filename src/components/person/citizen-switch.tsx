import { colors } from '@/components/colors';
import { ToggleSwitch } from '@/components/fields/toggle-switch';

interface CitizenSwitchProps {
  isCitizen: boolean;
  onChange: (isCitizen: boolean) => void;
  label?: string;
  testID: string;
  labelTestID?: string;
}

/** Switch below the field for an identity or passport number. */
export function CitizenSwitch({ isCitizen, onChange, label = 'T.C. Vatandaşı Değilim', ...ids }: CitizenSwitchProps) {
  return (
    <ToggleSwitch
      {...ids}
      label={label}
      value={!isCitizen}
      onValueChange={(isForeigner) => onChange(!isForeigner)}
      trackColor={{ false: colors.line, true: colors.selected }}
      thumbColor={colors.white}
    />
  );
}
