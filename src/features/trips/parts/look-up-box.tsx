import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { useShowField } from '@/components/form-scroll';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import type { MemberBooking } from '@/core/records/member-calls';

interface LookUpBoxProps {
  isMember: boolean;
  email: string;
  onEmailChange: (text: string) => void;
  number: string;
  onNumberChange: (text: string) => void;
  onSearch: () => void;
  /** Reservation that was found. */
  children?: ReactNode;
}

/** Form to look up a reservation that isn't in the list. A member's address is the account's. */
export function LookUpBox({
  isMember,
  email,
  onEmailChange,
  number,
  onNumberChange,
  onSearch,
  children,
}: LookUpBoxProps) {
  return (
    <Card style={styles.card}>
      <Text role="heading" look="heading">
        Rezervasyonunuz mu var?
      </Text>
      <Text look="prose" color={colors.hint} style={styles.text}>
        Üye girişi yapmadan gerçekleştirdiğiniz rezervasyonları rezervasyon numarası ve telefon numaranızla,
        rezervasyonunuzu {isMember ? 'listeye ekleyebilirsiniz' : 'sorgulayabilirsiniz'}.
      </Text>
      <View>
        <CustomTextInput
          testID="reservation-email-input"
          placeholder="E-posta Adresi"
          keyboardType="email-address"
          value={email}
          onChangeText={onEmailChange}
          editable={!isMember}
          containerStyle={isMember && styles.fixed}
        />
        <CustomTextInput
          testID="reservation-number-input"
          placeholder="Rezervasyon Numarası"
          value={number}
          onChangeText={onNumberChange}
          returnKeyType="search"
          onSubmitEditing={onSearch}
        />
      </View>
      <PillButton
        testID="reservation-search-button"
        label="Rezervasyon Sorgula"
        color={colors.accent}
        onPress={onSearch}
        style={styles.button}
      />
      {children}
    </Card>
  );
}

const OPENS_MS = 500;

/** Reservations that have been scrolled to. The card is drawn anew after each load of the trips. */
const shown = new WeakSet<MemberBooking>();

interface FoundReservationProps {
  reservation: MemberBooking;
  children: ReactNode;
}

/** Scrolls into view once, since it is drawn below what was pressed. */
export function FoundReservation({ reservation, children }: FoundReservationProps) {
  const card = useRef<View>(null);
  const showField = useShowField();
  const show = useEffectEvent(() => {
    shown.add(reservation);
    showField(card.current);
  });
  useEffect(() => {
    if (shown.has(reservation)) return;
    const timer = setTimeout(() => show(), OPENS_MS);
    return () => clearTimeout(timer);
  }, [reservation]);
  return (
    <View ref={card} collapsable={false} style={styles.found}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  text: { lineHeight: 20 },
  fixed: { backgroundColor: colors.pale },
  found: { marginTop: 12 },
  button: { alignSelf: 'flex-start', paddingHorizontal: 24 },
});
