import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { Text } from '@/components/text';
import type { HotelSearchTerm, HotelTermResult } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';

import { listSuggestions } from '../../logic/suggestions';

interface SuggestionGroupsProps {
  suggestions: HotelTermResult;
  typed: string;
  onPick: (entry: HotelSearchTerm) => void;
}

export function SuggestionGroups({ suggestions, typed, onPick }: SuggestionGroupsProps) {
  // The React Compiler takes what returns a list for no component, and each letter would draw all rows anew.
  'use memo';
  return listSuggestions(suggestions).map(({ caption, list, rows }) => (
    <View key={list}>
      <Text role="heading" fontFamily="semibold" fontSize={11} color={colors.hint} style={styles.caption}>
        {caption}
      </Text>
      {rows.map(({ entry, label, details }, index) => (
        <HighlightedListItem
          key={index}
          name={label}
          categoryLabel={details}
          searchText={typed}
          onPress={() => onPick(entry)}
          icon={list === 'hotels' ? <Drawing name="OtelIcon" width={16} height={16} color={colors.hint} /> : undefined}
          testID={`hotel-search-suggestion-${list}-${index}`}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({ caption: { marginTop: 16, marginBottom: 4 } });
