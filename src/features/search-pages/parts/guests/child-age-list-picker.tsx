/*
 * Shows the chosen value in a field and, after a press, a modal list to choose from. The parent
 * owns the value: a press on an option reports it through onSelect, and the new text comes back as
 * selectedValue. The only state kept here is whether the window is open. A choice, the close
 * button and the window's own close request all end in the same close function.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { TouchableInput } from '@/components/fields/touchable-input';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { PickerItem } from '@/core/records/picker-item';

interface ChildAgeListPickerProps {
  data: PickerItem[];
  /**
   * A falsy value such as 0 makes the field show the placeholder.
   */
  selectedValue: PickerItem['value'];
  onSelect: (value: PickerItem['value']) => void;
  placeholder: string;
  isDarkMode?: boolean;
  /**
   * Also the stem for the parts inside: options add -item- and their value, the button adds
   * -close-button.
   */
  testID: string;
}

/** A field whose options open in a window and are chosen by one press. */
export function ChildAgeListPicker({
  data,
  selectedValue,
  onSelect,
  placeholder,
  isDarkMode = false,
  testID,
}: ChildAgeListPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Both palettes are declared below the component; they exist by the time it renders.
  const look = isDarkMode ? dark : light;

  // The window is mounted only while open, so each opening builds the list anew. All options are
  // in its first render, as initialNumToRender equals their number; this suits short lists.
  return (
    <>
      <TouchableInput
        text={String(selectedValue || placeholder)}
        hasArrow
        onPress={() => setIsOpen(true)}
        style={styles.field}
        inputStyle={[styles.text, selectedValue ? styles.chosen : undefined]}
        testID={testID}
        accessibilityLabel={placeholder}
        accessibilityRole="combobox"
      />
      {isOpen && (
        <ModalWindow label={placeholder} animationType="fade" onRequestClose={close}>
          <View style={styles.backdrop}>
            <View style={[styles.panel, { backgroundColor: look.panel }]}>
              <FlatList
                data={data}
                keyExtractor={({ value }) => String(value)}
                initialNumToRender={data.length}
                renderItem={({ item }) => (
                  <Touchable
                    testID={`${testID}-item-${item.value}`}
                    accessibilityLabel={item.label}
                    aria-selected={item.value === selectedValue}
                    onPress={() => {
                      // The parent hears the value before the window goes; pressing the option
                      // already chosen reports it again.
                      onSelect(item.value);
                      close();
                    }}
                    style={styles.item}
                  >
                    <Text fontFamily={item.value === selectedValue ? 'bold' : 'medium'} fontSize={16} color={look.text}>
                      {item.label}
                    </Text>
                  </Touchable>
                )}
              />
              <Touchable
                testID={`${testID}-close-button`}
                onPress={close}
                style={[styles.close, { borderTopColor: look.line }]}
              >
                <Text look="strong" color={look.button}>
                  Kapat
                </Text>
              </Touchable>
            </View>
          </View>
        </ModalWindow>
      )}
    </>
  );
}

const light = { panel: colors.white, text: colors.ink, line: colors.pale, button: colors.action };
// eslint-disable-next-line no-restricted-syntax -- the one list that follows the phone's dark mode
const dark = { panel: '#1f2a37', text: colors.white, line: '#33414f', button: colors.white };

/**
 * The panel has a fixed share of the height, so a long list scrolls inside it while the close
 * button stays below.
 */
const styles = StyleSheet.create({
  field: { marginTop: 0, marginHorizontal: 0 },
  text: { marginLeft: 0 },
  chosen: { color: colors.ink },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.shade },
  panel: { width: '80%', height: '80%', borderRadius: 12, overflow: 'hidden' },
  item: { alignItems: 'center', justifyContent: 'center', height: 48 },
  close: { alignItems: 'center', justifyContent: 'center', height: 52, borderTopWidth: 1 },
});
