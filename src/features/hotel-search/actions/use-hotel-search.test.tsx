/*
 * Mounts the search hook on two stacked screens to check what a failed search on the upper one
 * does to the lower. It needs a real navigator, since focus decides which screen answers the
 * search trigger and where a failure leads.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Failure } from '@/core/services/failures';
import { HotelAPI } from '@/core/services/hotel-api';
import { store } from '@/core/store';
import { openSearchTrigger, selectHotelListData, setHotelListData } from '@/core/store/hotel';

import { isList, newList } from '../logic/list-data';

import { useHotelSearch } from './search-controller';

const Stack = createNativeStackNavigator();

/**
 * Both routes use this component, so both watch the same trigger in the store.
 */
function Results() {
  useHotelSearch();
  return null;
}

test('a search that fails on the map leads to the list, which waits to be asked', async () => {
  const search = jest.spyOn(HotelAPI, 'hotelSearch').mockRejectedValue(new Failure('api', 'Arama yapılamıyor.'));
  const selectedPrice = { min: 0, max: 900 };
  // The trigger starts lowered, so mounting the screens asks for nothing.
  store.dispatch(
    setHotelListData({ ...newList, data: [{ id: 1, hotelName: 'Otel' }], selectedPrice, searchTrigger: false }),
  );
  const navigation = createNavigationContainerRef();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation} initialState={{ routes: [{ name: 'List' }, { name: 'Map' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="List" component={Results} />
          <Stack.Screen name="Map" component={Results} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  // Raised once, the trigger is served by the map in front. After the failure the list comes to
  // the front, and a second request there would make the count 2.
  await act(async () => void store.dispatch(openSearchTrigger()));
  expect(navigation.getCurrentRoute()?.name).toBe('List');
  expect(search).toHaveBeenCalledTimes(1);
  const list = selectHotelListData(store.getState());
  // Without a list record a new search would start. The old rows belonged to other dates.
  expect(isList(list)).toBe(true);
  // The chosen price range outlives the failure, so the traveller needn't set it again.
  expect(list).toMatchObject({ selectedPrice, searchTrigger: false });
  expect(list?.data).toBeUndefined();
});
