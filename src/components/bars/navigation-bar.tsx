import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { cutTitle } from '@/core/helpers/text';
import { Drawing } from '@/icons/drawing';

interface NavigationBarProps {
  title?: string;
  /** Most characters of a title; the rest is cut off. */
  longestTitle?: number;
  count?: number;
  icon?: ReactNode;
  titleView?: ReactNode;
  backButton?: boolean;
  /** Called before the screen is left. */
  onBackPress?: () => void;
  onBackPressAfter?: () => void;
  /** Called in place of leaving the screen. */
  onBackPressReplace?: () => void;
  backgroundColor?: string;
  isMarginHorizontalAuto?: boolean;
  useInset?: boolean;
  hasBottomBorder?: boolean;
  testID?: string;
}

export function NavigationBar({
  title = '',
  longestTitle = 25,
  count,
  icon,
  titleView,
  backButton = true,
  onBackPress,
  onBackPressAfter,
  onBackPressReplace,
  backgroundColor,
  isMarginHorizontalAuto = false,
  useInset = false,
  hasBottomBorder = false,
  testID = 'navigation-bar',
}: NavigationBarProps) {
  const { top } = useSafeAreaInsets();
  const { closeByPress } = useCloseScreen();
  const color = useHotelTheme().textColor;

  function goBack() {
    if (onBackPressReplace) return onBackPressReplace();
    if (closeByPress(onBackPress)) onBackPressAfter?.();
  }

  return (
    <View
      style={[
        styles.bar,
        { backgroundColor, paddingTop: useInset ? top : 0 },
        isMarginHorizontalAuto && styles.centred,
        hasBottomBorder && styles.border,
      ]}
    >
      {backButton && (
        <Touchable
          testID={`${testID}-back-button`}
          accessibilityHint="Geri"
          onPress={goBack}
          style={[styles.inset, isMarginHorizontalAuto && styles.backAtEdge]}
        >
          <Drawing name="arrow-left" width={20} height={20} color={color} />
        </Touchable>
      )}
      {icon}
      {titleView ?? (
        <Text
          testID={`${testID}-title`}
          role="heading"
          look="heading"
          color={color}
          style={[styles.title, !backButton && styles.inset, isMarginHorizontalAuto && styles.besideBack]}
        >
          {cutTitle(title, longestTitle)}
          {count !== undefined && ` (${count})`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 15, paddingBottom: 16 },
  centred: { justifyContent: 'center', paddingLeft: 15 },
  border: { borderBottomWidth: 1, borderBottomColor: colors.separator },
  inset: { paddingVertical: 12, paddingHorizontal: 16 },
  backAtEdge: { position: 'absolute', left: 0, bottom: 8 },
  title: { flexShrink: 1, lineHeight: 28, fontWeight: 'bold' },
  // The bar is as high as the button, which takes no room.
  besideBack: { marginTop: 8 },
});
