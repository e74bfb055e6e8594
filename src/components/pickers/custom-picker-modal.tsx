/*
 * Draws rows in a sheet at the bottom of a modal window, with an optional button and search box.
 * It keeps neither the choice nor the search text: rows, marked value and query come in as props,
 * taps and typing go out through callbacks, and the caller narrows the rows and decides when to
 * close. The sheet exists only while it is visible, so each opening mounts it anew and plays its
 * slide again.
 */
import { memo, useContext, useEffect, useState } from 'react';
import {
  Animated,
  FlatList,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { Backdrop, ModalWindow } from '@/components/dialogs/modal-window';
import { useKeyboardCover } from '@/components/keyboard';
import { fonts, Text } from '@/components/text';
import { TextField, TextFieldBox } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import type { PickerItem } from '@/core/records/picker-item';
import { Drawing } from '@/icons/drawing';

interface CustomPickerModalProps<Item extends PickerItem> {
  visible: boolean;
  onClose: () => void;
  items: Item[];
  /** The value of the marked row. */
  value?: PickerItem['value'];
  /**
   * Called by a tap on a row that isn't disabled. The sheet stays open until the caller takes
   * `visible` back.
   */
  onSelect: (item: Item) => void;
  /** Called by the button; without it there is none, and a tap on a row is the choice. */
  onDone?: () => void;
  /**
   * Seen only together with `onDone`.
   */
  doneLabel?: string;
  modalTitle?: string;
  /** Text of a row without a label. */
  emptyLabel?: string;
  /** Text shown when there are no rows. */
  emptyText?: string;
  searchable?: boolean;
  searchPlaceholder?: string;
  /**
   * What is typed goes to `setSearchQuery` and comes back here. The sheet filters nothing itself,
   * so the caller has to pass the matching `items`.
   */
  searchQuery?: string;
  setSearchQuery?: (query: string) => void;
  testID: string;
  itemStyle?: StyleProp<ViewStyle>;
  /**
   * For the rows that aren't marked; the marked one has the accent colour.
   */
  itemColor?: string;
}

/** Picker list that rises from the bottom of the screen. */
export function CustomPickerModal<Item extends PickerItem>({ visible, ...rest }: CustomPickerModalProps<Item>) {
  // Mounting on demand gives each opening fresh state and runs none of the sheet's hooks while it
  // is shut. Closing removes the sheet without sliding it back down.
  return visible && <OpenSheet {...rest} />;
}

function OpenSheet<Item extends PickerItem>({
  onClose,
  items,
  value,
  onSelect,
  onDone,
  doneLabel = 'Tamamla',
  modalTitle = 'Seçim Yapın',
  emptyLabel = 'Seçiniz',
  emptyText = 'Kayıt bulunamadı.',
  searchable = false,
  searchPlaceholder = 'Ara...',
  searchQuery,
  setSearchQuery,
  testID,
  itemStyle,
  itemColor,
}: Omit<CustomPickerModalProps<Item>, 'visible'>) {
  const { height } = useWindowDimensions();
  // Read from the context itself, because the library's hook throws without a provider; here a
  // missing one gives null, which counts as an inset of 0 below.
  const insets = useContext(SafeAreaInsetsContext);
  const { cover, onLayout } = useKeyboardCover();
  // Starts one window height below its place, out of sight. The function form creates the value
  // once; a new one in each render would cut the running animation off from the view.
  const [slide] = useState(() => new Animated.Value(height));
  // Depends on `slide` alone, which stays the same, so a change of the window's height doesn't
  // replay the entrance.
  useEffect(() => {
    // The web has no native animation driver, so JavaScript moves the sheet there.
    Animated.timing(slide, { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [slide]);

  // `cover` lifts the sheet above the keyboard, and the bottom inset is dropped meanwhile: with an
  // inset of 34 the padding is 16 + 34 = 50 without a keyboard and 16 with one. Keys join value
  // and index, so rows that share a value don't clash. Rows are marked by `===`: 7 doesn't mark
  // '7', and a row without a value is marked while `value` is undefined. Persisting "handled" taps
  // lets the first tap choose a row while the keyboard is up, rather than only closing it.
  return (
    <ModalWindow label={modalTitle} animationType="fade" onRequestClose={onClose} testID={testID}>
      <View onLayout={onLayout} style={[styles.area, { paddingBottom: cover }]}>
        <Animated.View
          style={[
            styles.sheet,
            searchable && styles.steady,
            { paddingBottom: 16 + (cover ? 0 : (insets?.bottom ?? 0)), transform: [{ translateY: slide }] },
          ]}
        >
          <View style={styles.header}>
            <Text role="heading" look="price" style={styles.title}>
              {modalTitle}
            </Text>
            {onDone && (
              <Touchable testID={`${testID}-done-button`} accessibilityLabel={doneLabel} hitSlop={10} onPress={onDone}>
                <Text look="price" color={colors.accent}>
                  {doneLabel}
                </Text>
              </Touchable>
            )}
          </View>
          {searchable && (
            <View style={styles.search}>
              <TextFieldBox style={styles.searchBox}>
                <TextField
                  testID={`${testID}-search-input`}
                  autoCapitalize="none"
                  placeholder={searchPlaceholder}
                  placeholderTextColor={pickerColors.hint}
                  value={searchQuery}
                  onChangeText={setSearchQuery}
                  style={styles.searchField}
                />
              </TextFieldBox>
            </View>
          )}
          <FlatList
            data={items}
            keyExtractor={(item, index) => `${item.value}-${index}`}
            renderItem={({ item }) => (
              <CustomPickerItem
                item={item}
                label={item.label || emptyLabel}
                isSelected={item.value === value}
                onPress={onSelect}
                testID={`${testID}-item-${item.value ?? 'none'}`}
                style={itemStyle}
                color={itemColor}
              />
            )}
            ListEmptyComponent={
              <Text look="body" color={pickerColors.hint} style={styles.empty}>
                {emptyText}
              </Text>
            }
            initialNumToRender={15}
            maxToRenderPerBatch={20}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.list}
          />
        </Animated.View>
        <Backdrop testID={`${testID}-backdrop`} color={pickerColors.backdrop} onPress={onClose} />
      </View>
    </ModalWindow>
  );
}

interface CustomPickerItemProps<Item extends PickerItem> {
  item: Item;
  /**
   * The item's label or the text that replaces an empty one; the row shows and announces this
   * instead of `item.label`.
   */
  label: string;
  isSelected: boolean;
  onPress: (item: Item) => void;
  testID: string;
  style?: StyleProp<ViewStyle>;
  color?: string;
}

/**
 * `memo` spares rows whose props stay the same: a new choice changes `isSelected` in the old and
 * the new row, and the others are skipped as long as `onPress` and `style` keep their identity.
 * `memo` loses the type parameter, so the cast at the end restores it for callers.
 */
const CustomPickerItem = memo(function CustomPickerItem<Item extends PickerItem>({
  item,
  label,
  isSelected,
  onPress,
  testID,
  style,
  color = colors.ink,
}: CustomPickerItemProps<Item>) {
  // The caller's `style` comes last, so it can override even the fading of a disabled row.
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={item.disabled}
      onPress={() => onPress(item)}
      style={[styles.item, item.disabled && styles.disabled, style]}
    >
      <Text
        fontFamily={isSelected ? 'bold' : 'regular'}
        fontSize={15}
        color={isSelected ? colors.accent : color}
        style={styles.itemLabel}
      >
        {label}
      </Text>
      {isSelected && <Drawing name="check" width={16} height={16} color={colors.accent} />}
    </Touchable>
  );
}) as <Item extends PickerItem>(props: CustomPickerItemProps<Item>) => React.ReactNode;

/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
const pickerColors = { hint: '#8A92A6', line: '#E6EAF0', backdrop: 'rgba(0, 0, 0, 0.5)' };

/**
 * `list` may shrink but not grow: a few rows make a low sheet, while many push it to 80% of the
 * area and scroll within it. `steady` joins `sheet` only when there is a search box.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '80%',
    backgroundColor: colors.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  // Fixed, so that the search box doesn't move while the rows under it change.
  steady: { height: '80%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: pickerColors.line,
  },
  title: { flexShrink: 1 },
  search: { padding: 16, borderBottomWidth: 1, borderBottomColor: pickerColors.line },
  searchBox: {
    height: 44,
    borderWidth: 1,
    borderColor: colors.pale,
    borderRadius: 8,
    backgroundColor: colors.pale,
  },
  searchField: { flex: 1, paddingHorizontal: 12, fontFamily: fonts.regular },
  list: { flexShrink: 1, flexGrow: 0 },
  empty: { padding: 24, textAlign: 'center' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.pale,
  },
  itemLabel: { flex: 1 },
  disabled: { opacity: 0.5 },
});
