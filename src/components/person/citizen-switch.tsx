import { colors } from '@/components/colors';
import { ToggleSwitch } from '@/components/fields/toggle-switch';

interface CitizenSwitchProps {
  isCitizen: boolean;
  onChange: (isCitizen: boolean) => void;
  testID: string;
  labelTestID?: string;
}

/** Stands below the field whose number it decides on. */
export function CitizenSwitch({ isCitizen, onChange, ...ids }: CitizenSwitchProps) {
  return (
    <ToggleSwitch
      {...ids}
      label="T.C. Vatandaşı Değilim"
      value={!isCitizen}
      onValueChange={(isForeigner) => onChange(!isForeigner)}
      trackColor={{ false: colors.line, true: colors.chosen }}
      thumbColor={colors.white}
    />
  );
}
