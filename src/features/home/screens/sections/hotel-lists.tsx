import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HotelRow } from '@/components/lists/hotel-row';
import { InView } from '@/components/lists/in-view';
import { useViewReports } from '@/components/lists/use-view-reports';
import { DropdownInner } from '@/components/pickers/dropdown-inner';
import { fonts, Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { reportHotels, setListOrigin, type SeenHotel } from '@/core/analytics/hotel-list-reports';
import type { OpportunityCategory } from '@/core/records/home';
import { useVisitedHotels } from '@/core/store/use-visited-hotels';

import { pressHotel } from '../../actions/hotel-lists';
import { openLink } from '../../actions/promotions';
import { hotelCard, hotelsOf, listChoices, VISITED_TITLE } from '../../logic/hotel-lists';
import { HotelPhotoCard, photoCardSize } from '../../parts/sections/hotel-photo-card';
import { SectionTitle } from '../../parts/sections/section-title';

import { LOWER_MARGIN } from './promotions';

const CHOICES_SHOWN = 4;

/** One row of hotels, with a choice among several lists. */
export function HotelLists({ categories }: { categories: OpportunityCategory[] }) {
  const isFocused = useIsFocused();
  const visited = useVisitedHotels();
  const [choices] = useState(() => listChoices(categories, visited.length > 0));
  const [choiceId, setChoiceId] = useState(choices[0]?.id);
  const choice = choices.find(({ id }) => id === choiceId);
  const listName = choice?.title || VISITED_TITLE;
  const hasChoice = choice !== undefined;
  const { restart, setInView, setSeen } = useViewReports<SeenHotel>({
    idOf: ({ item }) => item.id ?? item.hotelId,
    report: (seen) => reportHotels(seen, { name: listName, location: 'homepage' }),
  });

  useEffect(() => {
    if (isFocused && hasChoice) setListOrigin({ name: listName, location: 'homepage' });
  }, [isFocused, hasChoice, listName]);

  function choose(id: unknown) {
    const next = choices.find((each) => each.id === id);
    // A press on the chosen list has no value.
    if (!next) return;
    setChoiceId(next.id);
    restart();
  }

  return (
    <InView onInViewChange={setInView} lowerMargin={LOWER_MARGIN}>
      <View testID="homepage-last-viewed-hotels" style={styles.band}>
        <SectionTitle>Efsane Fırsatları Kaçırma</SectionTitle>
        {choices.length > 1 && (
          <View style={styles.chooser}>
            <DropdownInner
              testID="homepage-hotel-list-dropdown"
              mode="modal"
              items={choices.map(({ id, title = '' }) => ({ id, value: id, label: title }))}
              value={choiceId}
              placeholder={VISITED_TITLE}
              visibleItemCount={Math.min(CHOICES_SHOWN, choices.length)}
              onChange={choose}
              styleOverrides={{ triggerText: styles.choice, itemText: styles.choice, selectedItemText: styles.choice }}
            />
          </View>
        )}
        <HotelRow
          hotels={hotelsOf(choice, visited)}
          listId={choiceId}
          cardSize={photoCardSize}
          gap={16}
          keepsHeight={choices.length > 1}
          onSeen={setSeen}
          drawCard={(hotel, index) => (
            <HotelPhotoCard
              {...hotelCard(hotel)}
              testID={`homepage-last-viewed-hotel-${index}`}
              onPress={() => pressHotel(hotel, index, listName)}
            />
          )}
        />
        {!!choice?.webLink && (
          <Touchable
            testID="homepage-last-viewed-show-more-button"
            hitSlop={12}
            onPress={() => openLink(choice.webLink)}
            style={styles.more}
          >
            <Text look="strong" style={styles.link}>
              Daha fazla göster
            </Text>
          </Touchable>
        )}
      </View>
    </InView>
  );
}

const styles = StyleSheet.create({
  band: { gap: 20, paddingVertical: 28, backgroundColor: colors.tint },
  chooser: { paddingHorizontal: 20 },
  choice: { fontFamily: fonts.medium, fontSize: 14, color: colors.ink },
  more: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
});
