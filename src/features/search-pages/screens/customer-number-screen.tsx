/*
 * Edits a draft of the guest counts in local state and sends it to the store when applied. The
 * steppers and age pickers pass the functions from logic/guests to setGuests, and the draft flows
 * back to them as props. Applying first checks the ages, then closes and dispatches one of four
 * actions, picked by the route's type and fromHome.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { MainButtonNew } from '@/components/main-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelCustomers, setHotelCustomers, setHotelCustomersTemp } from '@/core/store/hotel';
import { selectTourCustomers, setTourCustomers, setTourCustomersTemp } from '@/core/store/tour';
import { Drawing } from '@/icons/drawing';

import {
  addAdults,
  addChild,
  guestLimits,
  lacksAge,
  removeChild,
  setChildAge,
  toCustomerCounts,
  type Guests,
} from '../logic/guests';
import { ChildAgeModal } from '../parts/guests/child-age-modal';
import { ChildAgePicker } from '../parts/guests/child-age-picker';
import { CustomerNumber } from '../parts/guests/customer-number';

/**
 * Indexed by the route's type, as guestLimits is, so both need the same keys.
 */
const setters = {
  hotel: { committed: setHotelCustomers, temporary: setHotelCustomersTemp },
  tour: { committed: setTourCustomers, temporary: setTourCustomersTemp },
};

/** Chooses the number of guests and the children's ages. "Uygula" stores them. */
export function CustomerNumberScreen({ route }: ScreenProps<HotelModalRoutes, 'CustomerNumber'>) {
  const { type, fromHome = false, childAcceptance = true } = route.params;
  const { closeByPress } = useCloseScreen();

  // Begins with the guests of the last search, not with an uncommitted change.
  const stored = useAppSelector(type === 'tour' ? selectTourCustomers : selectHotelCustomers);
  // Remembers which stored guests the draft was made from.
  const [start, setStart] = useState(stored);
  const [guests, setGuests] = useState<Guests>(stored);
  // If the stored guests change while the screen is open, the draft starts over from them. Setting
  // state during render makes React render again at once, before the children; the comparison ends
  // that loop, provided the selector returns the same object while nothing has changed.
  if (start !== stored) {
    setStart(stored);
    setGuests(stored);
  }
  const [isWarning, setIsWarning] = useState(false);
  const { adults, children } = guestLimits[type];

  function apply() {
    // Without children the age fields aren't shown, so they can't be completed.
    if (childAcceptance && lacksAge(guests)) return setIsWarning(true);
    // With fromHome the counts are committed, otherwise they go to the temporary place. The
    // dispatch is handed to closeByPress, to run with the closing.
    closeByPress(() => store.dispatch(setters[type][fromHome ? 'committed' : 'temporary'](toCustomerCounts(guests))));
  }

  // The setters get functions, so quick presses build on each other's result rather than on the
  // rendered counts. Ages are added and removed at the end alone, which lets the index serve as
  // key and as the child's number.
  return (
    <Screen
      header={
        <Header
          testID="customer-number-header"
          bottomIcon={<Drawing name="HostingNumberIcon" width={20} height={20} />}
          bottomText="Kişi Sayısı"
        />
      }
      footer={<MainButtonNew label="Uygula" onPress={apply} testID="customer-number-apply-button" />}
    >
      <CustomerNumber
        label="Yetişkin"
        value={guests.adults}
        onDecrease={() => setGuests(addAdults(-1))}
        onIncrease={() => setGuests(addAdults(1))}
        minValue={adults.min}
        maxValue={adults.max}
        testID="customer-number-adult"
      />
      {childAcceptance && (
        <>
          <CustomerNumber
            label="Çocuk"
            value={guests.children}
            onDecrease={() => setGuests(removeChild)}
            onIncrease={() => setGuests(addChild)}
            minValue={children.min}
            maxValue={children.max}
            testID="customer-number-children"
          />
          {guests.children > 0 && (
            <Text look="body" color={colors.hint} style={styles.hint}>
              Lütfen çocukların yaşını seçiniz
            </Text>
          )}
          <View style={styles.ages}>
            {guests.childAges.map((age, index) => (
              <ChildAgePicker
                key={index}
                index={index}
                selectedAge={age}
                onSelectAge={(chosen) => setGuests(setChildAge(index, chosen))}
                testID={`customer-number-child-age-picker-${index}`}
              />
            ))}
          </View>
        </>
      )}
      <ChildAgeModal modalVisible={isWarning} closeAlert={() => setIsWarning(false)} />
    </Screen>
  );
}

/**
 * The negative margin cancels the padding of 6 around each age field, so the outer edges line up
 * with the rest.
 */
const styles = StyleSheet.create({
  hint: { marginBottom: 6 },
  ages: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
});
