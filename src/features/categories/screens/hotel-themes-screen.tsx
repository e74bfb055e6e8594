/*
 * Draws the hotel themes from the store as picture cards and handles a press in one of two ways.
 * Opened from a search, the screen stores the theme as search term and closes itself along with
 * the screen below. Otherwise it closes and `leaveFor` opens the theme's page after a short wait.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { PictureShade } from '@/components/linear-background';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { navigationRef } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { HotelThemeMenuItem } from '@/core/records/start-up';
import { store } from '@/core/store';
import { selectHotelThemesMenu } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { setSearchTerm, setSearchTermTemp } from '@/core/store/hotel';

import { useLeaveFor } from '../actions/use-leave-for';

/** Lists hotel themes. A press opens a theme's hotels, or makes it the destination of the search below. */
export function HotelThemesScreen({ route }: ScreenProps<HotelModalRoutes, 'HotelThemes'>) {
  // Opened without parameters, the screen acts as a plain list whose cards lead to pages.
  const { fromSearch = false, fromList = false } = route.params ?? {};
  const { width } = useWindowDimensions();
  const themes = useAppSelector(selectHotelThemesMenu) ?? [];
  const { leaveFor } = useLeaveFor();
  const { closeByPress } = useCloseScreen();

  function press(theme: HotelThemeMenuItem) {
    // The theme's page is opened only outside a search; `leaveFor` does the closing itself, so
    // `closeByPress` is not called here as well.
    if (!fromSearch) return leaveFor(theme.url);
    // The term carries the whole theme, with an empty text where the url is missing.
    const term = { ...theme, url: theme.url ?? '' };
    // `fromList` selects the temporary term instead of the main one. The result tells whether this
    // press closed the screen; without that check a second press could go back one screen too
    // many.
    const isClosed = closeByPress(() => store.dispatch(fromList ? setSearchTermTemp(term) : setSearchTerm(term)));
    // Also closes the destination search below, which has its answer.
    if (isClosed) navigationRef.goBack();
  }

  // Card height follows the window: at a width of 390 it is (390 - 40) / 2 = 175. Picture, shade
  // and name are painted in this order, so the name stays on top.
  return (
    <Screen isWide header={<NavigationBar testID="hotel-themes" title="Otel Temaları" />} contentStyle={styles.content}>
      {themes.map((theme, index) => (
        <Touchable
          key={theme.id}
          testID={`hotel-theme-${index}`}
          onPress={() => press(theme)}
          style={[styles.card, { height: (width - 40) / 2 }]}
        >
          <Picture source={theme.image} contentFit="cover" style={StyleSheet.absoluteFill} />
          <PictureShade />
          <Text fontFamily="bold" fontSize={18} color={colors.white}>
            {theme.name}
          </Text>
        </Touchable>
      ))}
    </Screen>
  );
}

/**
 * `flex-end` sets the name at the foot of the card, over the picture.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  card: {
    justifyContent: 'flex-end',
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.picture,
  },
});
