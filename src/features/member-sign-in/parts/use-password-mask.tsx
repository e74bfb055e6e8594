/*
 * Keeps whether a password is hidden and returns that flag together with the eye that flips it,
 * ready to be spread into one text field.
 */
import { useState } from 'react';

import { colors } from '@/components/colors';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

/** Props of a password field: masked until its eye is pressed. */
export function usePasswordMask(toggleTestID: string) {
  // Each call has its own state, so two fields that each call this hook are unmasked separately.
  const [isMasked, setIsMasked] = useState(true);
  return {
    secureTextEntry: isMasked,
    rightIcon: (
      <Touchable
        testID={toggleTestID}
        accessibilityHint={isMasked ? 'Göster' : 'Gizle'}
        hitSlop={12}
        onPress={() => setIsMasked(!isMasked)}
      >
        <Drawing name={isMasked ? 'eye' : 'eye-off'} width={20} height={20} color={colors.hint} />
      </Touchable>
    ),
  };
}
