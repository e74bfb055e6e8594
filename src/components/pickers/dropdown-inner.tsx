import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View, type TextInputProps } from 'react-native';

import { MeasuredOverlay } from '@/components/dialogs/measured-overlay';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useBackKey } from '@/core/navigation/use-back-key';
import { Drawing } from '@/icons/drawing';

import { DropdownList } from './dropdown-list';
import { DropdownSearch } from './dropdown-search';
import { buildTriggerLabel, defaultKeyExtractor, getListLimit, type DropdownItem } from './dropdown-state';
import { createDropdownStyles, type DropdownOverrides } from './dropdown-styles';
import { getDropdownTheme, type DropdownSize, type DropdownThemeName } from './dropdown-themes';
import { useDropdown, type DropdownOptions } from './use-dropdown';

export interface DropdownHandle {
  open: () => void;
  close: () => void;
  clear: () => void;
}

interface DropdownInnerProps extends Omit<DropdownOptions, 'maxHeight' | 'closeOnSelect'> {
  ref?: Ref<DropdownHandle>;
  /** Closes the list after a choice; by default only for a single choice. */
  closeOnSelect?: boolean;
  placeholder?: string;
  label?: string;
  error?: string;
  helperText?: string;
  disabled?: boolean;
  loading?: boolean;
  readonly?: boolean;
  searchPlaceholder?: string;
  /** Where the list opens: next to the trigger, in a window of its own, or in the layout. */
  mode?: 'default' | 'modal' | 'inline';
  theme?: DropdownThemeName;
  size?: DropdownSize;
  borderRadius?: number;
  maxHeight?: number;
  /** Most rows in sight; wins over `maxHeight`. */
  visibleItemCount?: number;
  clearable?: boolean;
  showChips?: boolean;
  leftIcon?: ReactNode;
  /** Icon in place of the arrow. */
  rightIcon?: ReactNode;
  renderItem?: (item: DropdownItem, isSelected: boolean) => ReactNode;
  /** Gets the chosen item; with `multiple` the chosen items. */
  renderSelectedValue?(chosen: DropdownItem | DropdownItem[]): ReactNode;
  keyExtractor?: (item: DropdownItem) => string;
  /** Sections, whose items are listed in place of `items`. */
  sections?: { data: DropdownItem[] }[];
  onEndReached?: () => void;
  searchTextInputProps?: TextInputProps;
  styleOverrides?: DropdownOverrides;
  testID: string;
}

/** Closes the list by the phone's back key; windows handle that by themselves. */
function BackCloses({ onBack }: { onBack: () => void }) {
  useBackKey(() => {
    onBack();
    return true;
  });
  return null;
}

/** Picker for one or several items of a list. The caller holds the choice. */
export function DropdownInner({
  ref,
  multiple = false,
  closeOnSelect = !multiple,
  placeholder = 'Select an option',
  label,
  error,
  helperText,
  disabled = false,
  loading = false,
  readonly = false,
  searchPlaceholder = 'Search...',
  mode = 'default',
  theme: themeName,
  size = 'medium',
  borderRadius,
  maxHeight,
  visibleItemCount,
  clearable = false,
  showChips = false,
  leftIcon,
  rightIcon,
  renderItem,
  renderSelectedValue,
  keyExtractor = defaultKeyExtractor,
  sections,
  onEndReached,
  searchTextInputProps,
  styleOverrides: own = {},
  testID,
  ...options
}: DropdownInnerProps) {
  const theme = getDropdownTheme(themeName);
  const styles = createDropdownStyles(theme, size, borderRadius);
  const limit = visibleItemCount ? getListLimit(theme, visibleItemCount) : (maxHeight ?? theme.sizes.maxHeightDefault);
  const {
    isOpen,
    isSearchLoading,
    searchQuery,
    filteredItems,
    selectedItems,
    resolvedDirection,
    triggerRef,
    triggerLayout,
    openDropdown,
    closeDropdown,
    toggleDropdown,
    handleSelectItem,
    handleSearchChange,
    handleClear,
  } = useDropdown({ ...options, multiple, closeOnSelect, maxHeight: limit });
  useImperativeHandle(ref, () => ({ open: openDropdown, close: closeDropdown, clear: handleClear }));

  const isInert = disabled || loading || readonly;
  const isChosen = selectedItems.length > 0;
  const part = (name: string) => `${testID}-${name}`;

  const list = (
    <DropdownList
      rows={sections ? sections.flatMap(({ data }) => data) : filteredItems}
      value={options.value}
      multiple={multiple}
      onSelect={handleSelectItem}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      onEndReached={onEndReached}
      emptyText={searchQuery ? 'No results found' : 'No options available'}
      styles={styles}
      own={own}
      style={[mode !== 'inline' && styles.shadow, { maxHeight: limit }]}
      testID={testID}
    >
      {options.searchable && (
        <DropdownSearch
          theme={theme}
          styles={styles}
          value={searchQuery}
          placeholder={searchPlaceholder}
          loading={isSearchLoading}
          style={own.searchContainer}
          inputStyle={own.searchInput}
          onChangeText={handleSearchChange}
          testID={testID}
          extraInputProps={searchTextInputProps}
        />
      )}
    </DropdownList>
  );

  const content =
    renderSelectedValue && isChosen ? (
      <View style={styles.triggerContent}>{renderSelectedValue(multiple ? selectedItems : selectedItems[0]!)}</View>
    ) : (
      <Text
        numberOfLines={1}
        style={[
          styles.triggerText,
          !isChosen && styles.placeholder,
          disabled && styles.textDisabled,
          own.triggerText,
          !isChosen && own.placeholder,
        ]}
      >
        {buildTriggerLabel(selectedItems) ?? placeholder}
      </Text>
    );

  return (
    <View testID={testID} style={[isOpen && placing.raised, own.container]}>
      {isOpen && mode !== 'modal' && <BackCloses onBack={closeDropdown} />}
      {!!label && <Text style={[styles.label, own.label]}>{label}</Text>}
      <View style={isOpen && placing.raised}>
        <Touchable
          ref={triggerRef}
          testID={part('trigger')}
          accessibilityRole="combobox"
          accessibilityLabel={label ?? placeholder}
          accessibilityHint="Tap to open dropdown"
          aria-valuetext={buildTriggerLabel(selectedItems)}
          aria-expanded={isOpen}
          disabled={isInert}
          dim={0.7}
          onPress={toggleDropdown}
          style={[
            styles.trigger,
            disabled && styles.triggerDisabled,
            !!error && styles.triggerError,
            readonly && styles.readonly,
            own.trigger,
          ]}
        >
          {leftIcon}
          {loading ? (
            <View style={styles.triggerContent}>
              <ActivityIndicator size="small" color={theme.colors.loadingIndicator} />
            </View>
          ) : (
            content
          )}
          {clearable && isChosen && !isInert && (
            <Touchable testID={part('clear')} accessibilityLabel="Clear selection" hitSlop={8} onPress={handleClear}>
              <Text style={styles.clear}>×</Text>
            </Touchable>
          )}
          {rightIcon ?? (
            <View style={styles.arrow}>
              <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={theme.sizes.arrowIconSize} />
            </View>
          )}
        </Touchable>
        {isOpen && mode === 'default' && (
          <>
            <Touchable
              testID={part('close')}
              accessibilityLabel={label ?? placeholder}
              dim={1}
              onPress={closeDropdown}
              style={StyleSheet.absoluteFill}
            />
            <View style={[placing.floating, placing[resolvedDirection]]}>{list}</View>
          </>
        )}
      </View>
      {isOpen && mode === 'inline' && <View style={placing.inline}>{list}</View>}
      {isOpen && mode === 'modal' && (
        <MeasuredOverlay
          trigger={triggerLayout}
          side={resolvedDirection}
          label={label ?? placeholder}
          onClose={closeDropdown}
          backdropColor={listColors.backdrop}
          position={{
            left: triggerLayout.x,
            width: triggerLayout.width,
            top: resolvedDirection === 'top' ? triggerLayout.y - limit - 4 : triggerLayout.y + triggerLayout.height + 4,
          }}
          testID={part('list')}
        >
          {list}
        </MeasuredOverlay>
      )}
      {multiple && showChips && isChosen && (
        <View style={[styles.chips, own.chip]}>
          {selectedItems.map((item) => (
            <View key={keyExtractor(item)} style={styles.chip}>
              <Text numberOfLines={1} style={[styles.chipText, own.chipText]}>
                {item.label}
              </Text>
              <Touchable
                testID={part(`remove-${keyExtractor(item)}`)}
                accessibilityLabel={`Remove ${item.label}`}
                hitSlop={8}
                onPress={() => handleSelectItem(item)}
              >
                <Text style={styles.chipRemove}>×</Text>
              </Touchable>
            </View>
          ))}
        </View>
      )}
      {error ? (
        <Text role="alert" style={[styles.helperText, styles.errorText, own.errorText]}>
          {error}
        </Text>
      ) : (
        !!helperText && <Text style={[styles.helperText, own.helperText]}>{helperText}</Text>
      )}
    </View>
  );
}

const listColors = { backdrop: 'rgba(0, 0, 0, 0.35)' };

const placing = StyleSheet.create({
  /** Keeps the floating list above what follows; where it reaches out of the caller's own view, that needs the same. */
  raised: { zIndex: 100 },
  floating: { position: 'absolute', left: 0, right: 0 },
  top: { bottom: '100%', marginBottom: 4 },
  bottom: { top: '100%', marginTop: 4 },
  inline: { marginTop: 4 },
});
