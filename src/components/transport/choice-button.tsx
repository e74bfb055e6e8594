import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

interface ChoiceButtonProps {
  isChosen: boolean;
  label: string;
  chosenLabel: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function ChoiceButton({ isChosen, label, chosenLabel, ...press }: ChoiceButtonProps) {
  return (
    <Touchable {...press} aria-selected={isChosen} hitSlop={6} style={[styles.button, isChosen && styles.chosen]}>
      {isChosen && <FeaturesSvg icon="check" width={12} height={12} color={colors.white} />}
      <Text look="label" color={isChosen ? colors.white : colors.accent}>
        {isChosen ? chosenLabel : label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 16,
  },
  chosen: { backgroundColor: colors.accent },
});
