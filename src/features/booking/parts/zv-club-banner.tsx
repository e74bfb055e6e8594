/*
 * Draws a coloured banner that tells a guest how many points the booking could earn and offers one
 * button to join or sign in. It holds no state and leaves the press to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LinearBackground } from '@/components/linear-background';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';

interface ZVClubBannerProps {
  /** Points that the booking would have earned, as the server writes them. */
  loyaltyPoint: string | number;
  /**
   * One handler for both offers on the button, so the page it leads to has to serve new and
   * existing members.
   */
  onPress: () => void;
}

/** Invites guests to join the club. */
export function ZVClubBanner({ loyaltyPoint, onPress }: ZVClubBannerProps) {
  // 'as const' keeps fontFamily as the literal 'bold'; widened to string, it might no longer fit
  // the prop when spread into Text.
  const bold = { fontFamily: 'bold', color: colors.white } as const;
  // LinearBackground comes first, so the later children are painted over it. Texts stand in braces
  // where a trailing space or a line break must survive JSX.
  return (
    <View testID="zv-club-banner" style={styles.banner}>
      <LinearBackground />
      <View>
        <Drawing name="logo" width={68} height={20} color={colors.white} />
      </View>
      <Text color={colors.white} style={styles.text}>
        {'Rezervasyonundan '}
        <Text {...bold}>{`${loyaltyPoint} VA Rude Puan`}</Text>
        {'\nkazanabilirsiniz.'}
      </Text>
      <Text {...bold} style={styles.text}>
        {'Hemen üye olun ve \nVA Rude’un Avantajlı Dünyasına Katılın'}
      </Text>
      <PillButton
        testID="zv-club-banner-button"
        label="Üye Ol | Giriş Yap"
        color={colors.white}
        onPress={onPress}
        style={styles.button}
        textStyle={styles.label}
      />
    </View>
  );
}

/**
 * overflow 'hidden' cuts the background to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 14, padding: 20, borderRadius: 8, overflow: 'hidden' },
  text: { lineHeight: 22, textAlign: 'center' },
  button: { minHeight: 44, paddingHorizontal: 28 },
  label: { color: colors.selected },
});
