import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { DropdownSize, DropdownTheme } from './dropdown-themes';

export function createDropdownStyles(theme: DropdownTheme, size: DropdownSize, borderRadius?: number) {
  const { colors, spacing, typography, sizes } = theme;
  const { fontFamily } = typography;
  return StyleSheet.create({
    label: {
      marginBottom: spacing.labelMarginBottom,
      fontFamily,
      fontSize: typography.labelFontSize,
      fontWeight: '500',
      color: colors.label,
    },
    trigger: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.iconGap,
      height: sizes.triggerHeight[size],
      paddingHorizontal: spacing.triggerPaddingH[size],
      borderWidth: sizes.borderWidth,
      borderColor: colors.border,
      borderRadius: borderRadius ?? sizes.borderRadius[size],
      backgroundColor: colors.background,
    },
    triggerDisabled: { borderColor: colors.disabledBorder, backgroundColor: colors.disabledBackground },
    triggerError: { borderColor: colors.errorBorder },
    readonly: { opacity: 0.75 },
    triggerContent: { flex: 1, alignItems: 'flex-start' },
    triggerText: { flex: 1, fontFamily, fontSize: typography.fontSize[size], color: colors.text },
    placeholder: { color: colors.placeholder },
    textDisabled: { color: colors.disabledText },
    arrow: {
      width: sizes.arrowIconSize,
      height: sizes.arrowIconSize,
      alignItems: 'center',
      justifyContent: 'center',
    },
    clear: { fontFamily, fontSize: 14, color: colors.clearIcon },
    list: {
      overflow: 'hidden',
      borderWidth: sizes.borderWidth,
      borderColor: colors.listBorder,
      borderRadius: sizes.listBorderRadius,
      backgroundColor: colors.listBackground,
    },
    shadow: { boxShadow: `0 4px 10px ${colors.shadow}1F` },
    separator: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.separator },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.iconGap,
      paddingHorizontal: spacing.itemPaddingH,
      paddingVertical: spacing.itemPaddingV,
    },
    itemSelected: { backgroundColor: colors.selectedItemBackground },
    itemDisabled: { opacity: 0.4 },
    itemText: {
      flex: 1,
      fontFamily,
      fontSize: typography.itemFontSize,
      lineHeight: Math.ceil(1.4 * typography.itemFontSize),
      color: colors.itemText,
    },
    itemTextSelected: { color: colors.selectedItemText },
    tick: { fontFamily, fontSize: 14, color: colors.selectedItemText },
    empty: {
      paddingVertical: spacing.itemPaddingV,
      textAlign: 'center',
      fontFamily,
      fontSize: typography.itemFontSize,
      color: colors.helperText,
    },
    search: {
      paddingHorizontal: spacing.searchPaddingH,
      paddingVertical: spacing.searchPaddingV,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.separator,
      backgroundColor: colors.searchBackground,
    },
    searchField: {
      height: 40,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colors.searchBorder,
      borderRadius: 8,
      backgroundColor: colors.background,
      fontFamily,
      fontSize: typography.searchFontSize,
      color: colors.searchText,
    },
    searchLoader: { position: 'absolute', right: 24, top: 0, bottom: 0 },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.chipGap, marginTop: 6 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      maxWidth: '100%',
      paddingHorizontal: spacing.chipPaddingH,
      paddingVertical: spacing.chipPaddingV,
      borderWidth: 1,
      borderColor: colors.chipBorder,
      borderRadius: sizes.chipBorderRadius,
      backgroundColor: colors.chipBackground,
    },
    chipText: { flexShrink: 1, fontFamily, fontSize: typography.chipFontSize, color: colors.chipText },
    chipRemove: { fontFamily, fontSize: 11, fontWeight: 'bold', color: colors.chipText },
    helperText: {
      marginTop: spacing.helperTextMarginTop,
      fontFamily,
      fontSize: typography.helperTextFontSize,
      color: colors.helperText,
    },
    errorText: { color: colors.errorText },
  });
}

export type DropdownStyles = ReturnType<typeof createDropdownStyles>;

type ViewPart =
  'container' | 'trigger' | 'listContainer' | 'searchContainer' | 'item' | 'selectedItem' | 'disabledItem' | 'chip';
type TextPart =
  | 'label'
  | 'triggerText'
  | 'placeholder'
  | 'searchInput'
  | 'itemText'
  | 'selectedItemText'
  | 'chipText'
  | 'errorText'
  | 'helperText';

/** Styles from the caller; each wins over the built-in one. */
export type DropdownOverrides = Partial<
  Record<ViewPart, StyleProp<ViewStyle>> & Record<TextPart, StyleProp<TextStyle>>
>;
