import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { InnerLoader } from '@/components/inner-loader';
import { fontSizes } from '@/components/size-classes';
import { useLeaveScreen } from '@/components/use-leave-screen';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes } from '@/core/navigation/routes';
import type { HotelSearchTerm } from '@/core/records/hotel-search';
import { selectHotelMenu } from '@/core/store/config';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setSearchTerm, setSearchTermTemp } from '@/core/store/hotel';
import { Drawing } from '@/icons/drawing';

import { useNearby } from '../actions/use-nearby';
import { useSuggestions } from '../actions/use-suggestions';
import { nearbyTerm } from '../logic/nearby';
import { leadsToThemes, pickTerm } from '../logic/suggestions';
import { HotelMenu } from '../parts/search/hotel-menu';
import { SuggestionGroups } from '../parts/search/suggestion-groups';

interface HotelSearchScreenProps {
  route: { params?: Partial<HotelModalRoutes['HotelSearchScreen']> };
}

/** Where to? A pick from the result list stays on trial there until the traveller searches again. */
export function HotelSearchScreen({ route }: HotelSearchScreenProps) {
  const { fromList = false } = route.params ?? {};
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { isLeft, leave } = useLeaveScreen();
  const menu = useAppSelector(selectHotelMenu) ?? [];
  const [typed, setTyped] = useState('');
  const { suggestions, isLoading } = useSuggestions(typed);
  const { isLocating, locate } = useNearby((position) => choose(nearbyTerm(position)));

  function choose(term: HotelSearchTerm) {
    if (isLeft()) return;
    dispatch(fromList ? setSearchTermTemp(term) : setSearchTerm(term));
    leave();
  }

  function pick(entry: HotelSearchTerm) {
    if (!leadsToThemes(entry)) return choose(pickTerm(entry));
    navigate('HotelModal', { screen: 'HotelThemes', params: { fromSearch: true, fromList } });
  }

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <Header />
      <View style={styles.field}>
        <CustomTextInput
          testID="hotel-search-modal-input"
          placeholder="Otel, Şehir, Bölge veya Tema Adı"
          icon={<Drawing name="PinIcon" width={18} height={18} />}
          value={typed}
          onChangeText={setTyped}
          inputStyle={styles.text}
        />
      </View>
      {isLoading ? (
        <InnerLoader />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={[styles.content, { paddingBottom: 20 + insets.bottom }]}
        >
          {typed ? (
            <SuggestionGroups suggestions={suggestions} typed={typed} onPick={pick} />
          ) : (
            <HotelMenu menu={menu} isLocating={isLocating} onNearby={locate} onPick={pick} />
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  field: { paddingHorizontal: 20 },
  text: { fontSize: fontSizes.md },
  content: { paddingHorizontal: 20 },
});
