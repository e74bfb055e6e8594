/*
 * Frames the caller's fields in the hotel's colours and puts the update button below them. The
 * fields' values stay with the caller, who says through `hasChanges` when they differ from what
 * the prices are for; that sets off the button's nudge and the notice under the box. A call from
 * `callForUpdate` reaches the box through its subscription and brings the button into view.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { useShowField } from '@/components/form-scroll';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { ChangesNotice } from '@/components/results/search-fields';
import { Text } from '@/components/text';
import { useNudge } from '@/components/use-nudge';

import { onUpdateCall } from './update-call';

interface PreferencesBoxProps {
  title: string;
  /** Whether something was changed that the page's prices don't reflect yet. */
  hasChanges: boolean;
  /**
   * The button can also be pressed while `hasChanges` is false, so this must cope with unchanged
   * fields.
   */
  onUpdate: () => void;
  /** Draws the fields, each in the given style. */
  children: (field: ViewStyle) => ReactNode;
  testID: string;
}

/** Dates and guests for which a page shows its prices. Changes take effect by the button below them. */
export function PreferencesBox({ title, hasChanges, onUpdate, children, testID }: PreferencesBoxProps) {
  const theme = useHotelTheme();
  const navigation = useNavigation();
  const buttonOffset = useNudge(hasChanges);
  const button = useRef<View>(null);
  const showField = useShowField();
  // Every mounted box gets the call, including those on pages further down the navigation stack.
  // The focus check lets only the page in front respond.
  const show = useEffectEvent(() => navigation.isFocused() && showField(button.current));
  // Subscribes once per mount and returns the unsubscribing function as the effect's cleanup, so a
  // closed page is no longer called. The effect event still sees the latest `navigation` and
  // `showField`.
  useEffect(() => onUpdateCall(() => show()), []);
  // A transparent box would have no visible edge, so it gets a line. With any other background
  // this is false, which React Native skips in a style list.
  const frame = theme.prefrencesBackgroundColor === 'transparent' && { borderWidth: 1 };
  // The notice stands outside the coloured box, as its sibling, and the gap of `block` separates
  // the two.
  return (
    <View style={styles.block}>
      <View
        style={[
          styles.box,
          { backgroundColor: theme.prefrencesBackgroundColor, borderColor: theme.inputBorderColor },
          frame,
        ]}
      >
        <Text testID={`${testID}-preferences-title`} look="strong" color={theme.textColor}>
          {title}
        </Text>
        {children({ backgroundColor: theme.inputBackgroundColor, borderWidth: 1, borderColor: theme.inputBorderColor })}
        <Animated.View ref={button} style={{ transform: [{ translateX: buttonOffset }] }}>
          <PillButton
            testID={`${testID}-update-button`}
            label="Güncelle"
            color={theme.searchButtonBackground}
            onPress={onUpdate}
            textStyle={{ color: theme.searchButtonTextColor }}
          />
        </Animated.View>
      </View>
      {hasChanges && <ChangesNotice button="Güncelle" testID={`${testID}-warning-message`} />}
    </View>
  );
}

/**
 * `paddingBottom: 0` overrides the general padding of 16 on that side alone, leaving the space
 * below to whatever follows.
 */
const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 1, padding: 16, paddingBottom: 0 },
  box: { gap: 10, padding: 14, borderRadius: 12 },
});
