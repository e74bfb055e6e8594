import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, type ReactNode, type Ref } from 'react';
import {
  StatusBar,
  StyleSheet,
  View,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from './colors';
import { columnStyle } from './column';
import { catchSecondTap, SecondTapCatcher } from './dialogs/second-tap';
import { FormScroll } from './form-scroll';
import { useHotelTheme } from './hotel-look';
import { useKeyboardCover } from './keyboard';

interface ScreenProps {
  /** Fixed at the top. */
  header?: ReactNode;
  /** Fixed at the bottom, above the keyboard, such as the button that sends a form. */
  footer?: ReactNode;
  /** False for content that fills the page or scrolls by itself. */
  scrolls?: boolean;
  /** Fills a wide window, as pages do that scroll by themselves or whose pictures are measured by it. */
  isWide?: boolean;
  scrollRef?: Ref<ScrollView>;
  scrollProps?: Omit<ScrollViewProps, 'style' | 'contentContainerStyle'>;
  /** Which of the system's bars the page keeps free: a long list runs on under the lower one, a map under both. */
  edges?: 'both' | 'upper' | 'none';
  /** Makes clock and battery light, as on premium pages by default. */
  isDark?: boolean;
  backgroundColor?: string;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Frame of every page: clear of the system's bars, and all of it reachable above the keyboard. */
export function Screen({
  header,
  footer,
  scrolls = true,
  isWide = !scrolls,
  scrollRef,
  scrollProps,
  edges = 'both',
  isDark,
  backgroundColor,
  contentStyle,
  testID,
  children,
}: ScreenProps) {
  const theme = useHotelTheme();
  const insets = useSafeAreaInsets();
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const { cover, onLayout } = useKeyboardCover();
  // The tab bar and the keyboard lie over the system's own bar.
  const bottom = isInTabs || cover || edges !== 'both' ? 0 : insets.bottom;
  const column = !isWide && columnStyle;

  // In the tabs the bar below stays free: one tab may be pressed right after another.
  useEffect(() => {
    if (isInTabs) return;
    catchSecondTap();
    return catchSecondTap;
  }, [isInTabs]);

  return (
    <View
      testID={testID}
      onLayout={onLayout}
      style={[
        styles.page,
        { backgroundColor: backgroundColor ?? theme.backgroundColor, paddingBottom: cover },
        edges !== 'none' && { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right },
      ]}
    >
      <StatusBarStyle isLight={isDark ?? theme.isPremium} />
      {header}
      {scrolls ? (
        <FormScroll
          ref={scrollRef}
          {...scrollProps}
          style={styles.fill}
          contentContainerStyle={[styles.content, column, !footer && { paddingBottom: 24 + bottom }, contentStyle]}
        >
          {children}
        </FormScroll>
      ) : (
        <View style={[styles.fill, column, !footer && { paddingBottom: bottom }, contentStyle]}>{children}</View>
      )}
      {footer && (
        <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
          <View style={[styles.footerContent, column]}>{footer}</View>
        </View>
      )}
      {isInTabs && <FrontCatcher />}
    </View>
  );
}

// Components of their own, so that the page isn't redrawn when it comes to the front.

const FrontCatcher = () => useIsFocused() && <SecondTapCatcher />;

function StatusBarStyle({ isLight }: { isLight: boolean }) {
  return useIsFocused() ? <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} /> : null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 24 },
  footer: { paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  footerContent: { paddingHorizontal: 20 },
});
