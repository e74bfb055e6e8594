import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { useNudge } from '@/components/use-nudge';
import { cutTitle } from '@/core/helpers/text';
import { Drawing, type DrawingName } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

export const shortName = (name = '') => cutTitle(name, 31);

interface SearchFieldProps {
  icon: DrawingName;
  children: ReactNode;
  onPress: () => void;
  /** Style of the box around the field. */
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Row that opens the screen where the choice is made. */
export function SearchField({ icon, children, onPress, style, testID }: SearchFieldProps) {
  return (
    <View style={[styles.box, style]}>
      <Touchable testID={testID} onPress={onPress} style={styles.field}>
        <Drawing name={icon} width={18} height={18} />
        {children}
      </Touchable>
    </View>
  );
}

interface FieldValueProps {
  label: string;
  value: string;
  testID?: string;
}

/** Value below its label, inside a `SearchField`. */
export function FieldValue({ label, value, testID }: FieldValueProps) {
  return (
    <View testID={testID} style={styles.fill}>
      <Text fontFamily="bold" fontSize={11}>
        {label}
      </Text>
      <Text numberOfLines={1} fontSize={getSmallScreenSize(13, 11)} color={useHotelTheme().prefInputTextColor}>
        {value}
      </Text>
    </View>
  );
}

interface TermFieldProps {
  name?: string;
  onPress: () => void;
  /** Collapses the form. */
  onFold: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
  foldTestID: string;
}

/** Search term, and the pen that collapses the form. */
export function TermField({ name, onPress, onFold, style, testID, foldTestID }: TermFieldProps) {
  return (
    <View style={[styles.box, style]}>
      <SearchField icon="PinIcon" testID={testID} onPress={onPress} style={styles.fill}>
        <Text numberOfLines={1} color={colors.hint} style={styles.fill}>
          {shortName(name)}
        </Text>
      </SearchField>
      <Touchable testID={foldTestID} accessibilityHint="Aramayı kapat" onPress={onFold} style={styles.pen}>
        <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />
      </Touchable>
    </View>
  );
}

interface SearchAgainProps {
  label: string;
  /** Name of the button in the notice, if that differs. */
  noticeLabel?: string;
  /** Whether something was changed since the last search. */
  hasChanges: boolean;
  /** Result of `useNudge`, from where it outlasts the collapsed form: the button moves once, not whenever it appears. */
  offset: ReturnType<typeof useNudge>;
  onPress: () => void;
  testID: string;
}

/** Button that commits the changes above it, with a notice while there are any. */
export function SearchAgain({ label, noticeLabel = label, hasChanges, offset, onPress, testID }: SearchAgainProps) {
  return (
    <>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        <PillButton testID={`${testID}-search-button`} label={label} color={colors.selected} onPress={onPress} />
      </Animated.View>
      {hasChanges && <ChangesNotice button={noticeLabel} testID={`${testID}-changes-notice`} />}
    </>
  );
}

export const changesText = (button: string) =>
  `Rezervasyon kriterlerinizde değişiklik yaptınız. Lütfen "${button}" butonuna basarak yeniden arama yapınız!`;

/** Tells that something was changed since the last search. */
export function ChangesNotice({ button, testID }: { button: string; testID: string }) {
  return (
    <View testID={testID} style={styles.notice}>
      <Text look="caption" style={styles.noticeText}>
        {changesText(button)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: getSmallScreenSize(12, 8),
    height: 50,
    paddingHorizontal: getSmallScreenSize(14, 10),
  },
  box: { flexDirection: 'row', alignItems: 'center', height: 50, borderRadius: 6 },
  pen: { alignItems: 'center', justifyContent: 'center', width: 46, height: 50 },
  notice: { padding: 10, borderRadius: 8, backgroundColor: colors.attention },
  noticeText: { textAlign: 'center' },
});
