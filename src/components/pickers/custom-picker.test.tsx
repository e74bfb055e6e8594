/*
 * Drives the picker fields as a user would, through presses and typing, and checks what they show,
 * what they report and what they drop on each way of closing. The parts of the list are found by
 * ids built from the field's own: `city` leads to `city_modal` and on to `city_modal-item-mug`.
 * Fake timers run in each test, because a press beside the window counts only after a while.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import type { PickerItem } from '@/core/records/picker-item';

import { CustomPicker } from './custom-picker';
import { PickerInput } from './picker-input';
import { PickerInputTitle } from './picker-input-title';

/**
 * The tests refer to these by position: `cities[1]` is Muğla. İzmir is the disabled row.
 */
const cities: PickerItem[] = [
  { label: 'Antalya', value: 'ant' },
  { label: 'Muğla', value: 'mug' },
  { label: 'İzmir', value: 'izm', disabled: true },
];

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
/** Windows ignore presses beside them in their first moments. */
function pressBeside() {
  act(() => jest.advanceTimersByTime(300));
  press('city_modal-backdrop');
}
/**
 * Searches the field alone, since the same label can also stand in the list.
 */
const shown = () => within(screen.getByTestId('city'));

beforeEach(() => void jest.useFakeTimers());

describe('CustomPicker', () => {
  // One mock serves the whole group, and the second test expects no call after the first one made
  // one, so these checks rest on mocks being cleared in between.
  const onChange = jest.fn();

  // Plays a caller that holds the value: the field can show another city only after `onChange` was
  // called and the new value came back as a prop.
  function CityPicker({ start }: { start?: string }) {
    const [value, setValue] = useState<PickerItem['value']>(start);
    const change = (item: PickerItem) => {
      onChange(item);
      setValue(item.value);
    };
    return <CustomPicker items={cities} value={value} onChange={change} searchable testID="city" />;
  }

  test('a row is a choice on trial until "Tamamla" commits it', () => {
    render(<CityPicker start="ant" />);
    press('city');
    press('city_modal-item-mug');
    pressBeside();
    expect(shown().getByText('Antalya')).toBeOnTheScreen();

    // Muğla was dropped by the press beside the window, so the list opens with Antalya marked
    // again. The back key then drops a second try in the same way.
    press('city');
    expect(screen.getByTestId('city_modal-item-ant')).toBeChecked();
    press('city_modal-item-mug');
    fireEvent(screen.getByTestId('city_modal'), 'requestClose');
    expect(onChange).not.toHaveBeenCalled();

    // Neither the press on the disabled İzmir nor the one on Muğla reports anything by itself; the
    // single call comes from the button and carries the whole item.
    press('city');
    press('city_modal-item-izm');
    press('city_modal-item-mug');
    press('city_modal-done-button');
    expect(onChange.mock.calls).toEqual([[cities[1]]]);
    expect(shown().getByText('Muğla')).toBeOnTheScreen();
    expect(screen.queryByTestId('city_modal')).toBeNull();
  });

  test('"Tamamla" without a choice reports nothing; one hidden by the search still counts', () => {
    render(<CityPicker />);
    expect(shown().getByText('Seçiniz')).toBeOnTheScreen();
    press('city');
    press('city_modal-done-button');
    expect(onChange).not.toHaveBeenCalled();

    // Muğla is chosen before the search hides its row. "ant " with its trailing space matches
    // nothing, so the query isn't trimmed, and the button still reports Muğla from an empty list.
    press('city');
    press('city_modal-item-mug');
    fireEvent.changeText(screen.getByTestId('city_modal-search-input'), 'ANT');
    expect(screen.queryByTestId('city_modal-item-mug')).toBeNull();
    fireEvent.changeText(screen.getByTestId('city_modal-search-input'), 'ant ');
    expect(screen.getByText('Kayıt bulunamadı.')).toBeOnTheScreen();
    press('city_modal-done-button');
    expect(onChange).toHaveBeenCalledWith(cities[1]);

    // Antalya's row is back, so closing has cleared the query "ant ", which would have hidden it.
    press('city');
    expect(screen.getByTestId('city_modal-item-ant')).toBeOnTheScreen();
  });

  test('a disabled field stays shut, an own press replaces the list, an error has a text', () => {
    const onPress = jest.fn();
    render(<CustomPicker items={cities} value="izm" disabled testID="city" />);
    press('city');
    expect(screen.queryByTestId('city_modal')).toBeNull();
    // A disabled row can't be picked, but as a given value it still lends the field its label.
    expect(shown().getByText('İzmir')).toBeOnTheScreen();

    // `error` without a `helperText` brings up the standard text.
    screen.rerender(<CustomPicker items={cities} onPress={onPress} error testID="city" />);
    press('city');
    expect(onPress).toHaveBeenCalled();
    expect(screen.queryByTestId('city_modal')).toBeNull();
    expect(screen.getByText('Bir seçim yapmalısınız.')).toBeOnTheScreen();
  });
});

test('PickerInput: the caller holds the new item when it learns of the closing, and can be given nothing again', () => {
  // Collects what `item` is at each closing. `onClose` is a new closure in each render, so it can
  // read 'mug' only if it is called after the render that followed `onItemChange`.
  const heard: unknown[] = [];
  function Field() {
    const [item, setItem] = useState<PickerItem>();
    return (
      <PickerInput
        items={cities}
        selectedItem={item}
        onItemChange={setItem}
        onClose={() => heard.push(item?.value)}
        placeholder="Şehir"
        testID="city"
      />
    );
  }
  render(<Field />);
  press('city');
  press('city_modal-item-mug');
  press('city_modal-done-button');
  // The row whose id ends in `none` is the one without a value. The first time it is dropped by a
  // press beside the window, so 'mug' is heard again; the second time it is committed, so
  // undefined is heard and the placeholder returns.
  press('city');
  press('city_modal-item-none');
  pressBeside();
  expect(shown().getByText('Muğla')).toBeOnTheScreen();
  press('city');
  press('city_modal-item-none');
  press('city_modal-done-button');
  expect(heard).toEqual(['mug', 'mug', undefined]);
  expect(shown().getByText('Şehir')).toBeOnTheScreen();
});

test('PickerInputTitle shows the first usable row for an unknown choice and tells nobody', () => {
  const onItemChange = jest.fn();
  const field = (items: PickerItem[]) => (
    <PickerInputTitle
      testID="room-type"
      title="Oda Tipi"
      placeholder="Oda Tipi Seçin"
      items={items}
      selectedItem={{ label: '', value: 'x' }}
      onItemChange={onItemChange}
    />
  );
  // Stands first in the list, yet Antalya is shown: a row with a number as its value is passed
  // over.
  const numbered = { label: 'Numara', value: 7 };
  render(field([numbered, ...cities]));
  expect(screen.getByText('Antalya')).toBeOnTheScreen();
  expect(onItemChange).not.toHaveBeenCalled();

  // With that row alone nothing usable is left; the placeholder stays away as well, and a press on
  // the title brings up no list.
  screen.rerender(field([numbered]));
  expect(screen.queryByText('Oda Tipi Seçin')).toBeNull();
  fireEvent.press(screen.getByText('Oda Tipi'));
  expect(screen.queryByTestId('picker_modal')).toBeNull();
});
