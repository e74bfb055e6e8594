/*
 * Renders the card in which club points are spent on a booking. State and handlers come from one
 * `ClubPoints` object, which the block spreads whole into its inner parts; the only state kept
 * here is whether the explanation is open. Once the switch is on, a panel asks for the phone
 * number until there is an owner, and then offers to apply the points or take them back. The
 * balance depends on membership alone, so a member sees it with the switch off as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { MessageBox, MessageLine } from '@/components/dialogs/message-box';
import { CustomPhoneInput } from '@/components/fields/custom-phone-input';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

import type { ClubPoints } from '../../actions/payment/use-club-points';
import { CheckoutCard } from '../summary/checkout-card';

/** The member's points, and how to spend them. */
export function ClubPointsBlock(points: ClubPoints) {
  // `isApplied` locks the switch, so applied points have to be cancelled in the panel before the
  // switch can be turned off. It also keeps `Spending` on screen when `hasOwner` is false;
  // otherwise the phone check would replace the cancel button.
  const { isOn, isApplied, turn } = points;
  // `codeDialog` is rendered outside the panel, so it doesn't depend on `isOn`. When it is there
  // at all is up to the `ClubPoints` object.
  return (
    <CheckoutCard testID="zv-club-points" style={styles.block}>
      {points.isClubMember && <Balance {...points} />}
      <View style={styles.switchRow}>
        <Text look="row" style={styles.fill}>
          ZV Puan Kullanmak İstiyorum
        </Text>
        <ToggleSwitch
          testID="zv-club-points-switch"
          accessibilityLabel="ZV Puan Kullanmak İstiyorum"
          value={isOn}
          disabled={isApplied}
          onValueChange={turn}
          trackColor={{ false: colors.line, true: colors.club }}
          thumbColor={colors.white}
        />
      </View>
      {isOn && (
        <View style={styles.panel}>
          {points.hasOwner || isApplied ? <Spending {...points} /> : <PhoneCheck {...points} />}
        </View>
      )}
      {points.codeDialog}
    </CheckoutCard>
  );
}

/**
 * `balance` is shown as the member's total and `amount` as the part usable for this booking.
 * Neither is computed here: `mostPercent` and `mostPoints` only fill in the explanation, so
 * changing them in this component would alter the text and not the limit.
 */
function Balance({ balance, amount, mostPercent, mostPoints }: ClubPoints) {
  // Local to the balance, so the message box is closed again whenever the balance is mounted anew.
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View style={styles.balance}>
      <FeaturesSvg icon="zvicon" width={39} height={29} />
      <View style={styles.fill}>
        <Text look="detail">
          Bakiyeniz{' '}
          <Text fontFamily="bold" fontSize={13} color={colors.accent}>
            {balance} ZV Puan
          </Text>
        </Text>
        <Text look="note" color={colors.hint}>
          Bu rezervasyon için kullanılabilir bakiyeniz
        </Text>
        <View style={styles.usable}>
          <Text testID="zv-club-points-usable" look="emphasis" color={colors.hint}>
            {amount} ZV Puan
          </Text>
          <Touchable
            testID="zv-club-points-info-button"
            accessibilityHint="Puan kullanma koşulları"
            hitSlop={12}
            onPress={() => setIsExplained(true)}
          >
            <FeaturesSvg icon="info" width={20} height={20} />
          </Touchable>
        </View>
      </View>
      {isExplained && (
        <MessageBox testID="alert-modal" title="" icon="info" onClose={() => setIsExplained(false)}>
          <MessageLine>
            {`Bu rezervasyonda kullanabileceğiniz ZV Puan miktarı, rezervasyon tutarının en fazla %${mostPercent}’si ve ${mostPoints} ZV Puan ile sınırlıdır. Kalan puanlarınızı gelecekteki rezervasyonlarınızda kullanabilirsiniz.`}
          </MessageLine>
        </MessageBox>
      )}
    </View>
  );
}

/**
 * The number and its calling code are controlled from outside: each edit goes to `typePhone` or
 * `chooseCountry` and returns through the props. The button calls `press` with whatever has been
 * typed, as nothing is validated here.
 */
function PhoneCheck({ phone, callingCode, typePhone, chooseCountry, press }: ClubPoints) {
  return (
    <>
      <Text role="heading" look="strong" color={colors.white}>
        Telefon Numaranızı Doğrulayın
      </Text>
      <CustomPhoneInput
        testID="zv-club-points-phone-input"
        backColor={colors.white}
        value={phone}
        onChangeFormattedText={typePhone}
        setSelectedCountryPrefix={chooseCountry}
        selectedCountryPrefix={callingCode}
      />
      <PillButton testID="zv-club-points-verify-button" label="Doğrula" color={colors.accent} onPress={press} />
    </>
  );
}

/**
 * Shows either the apply button or the applied mark with its cancel link, never both. The apply
 * button calls the same `press` as the verify button of `PhoneCheck`. Only one of the two is
 * mounted at a time, so the owner of `press` has to tell from its own state which step is meant.
 */
function Spending({ amount, isApplied, press, cancel }: ClubPoints) {
  return (
    <>
      <Text role="heading" look="strong" color={colors.white}>
        Kullanılabilir ZV Puan:
      </Text>
      <View style={styles.amount}>
        <Text testID="zv-club-points-amount" look="emphasis">
          {amount} VA Rude Puan
        </Text>
      </View>
      {isApplied ? (
        <View style={styles.applied}>
          <View style={styles.label}>
            <FeaturesSvg icon="check" width={14} height={14} color={colors.errorFrame} />
            <Text testID="zv-club-points-applied" look="row">
              Uygulandı
            </Text>
          </View>
          <Touchable testID="zv-club-points-cancel-button" hitSlop={12} onPress={cancel}>
            <Text color={colors.white} style={styles.underlined}>
              Vazgeç
            </Text>
          </Touchable>
        </View>
      ) : (
        <PillButton testID="zv-club-points-apply-button" label="Uygula" color={colors.accent} onPress={press} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  fill: { flex: 1 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  usable: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  switchRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  panel: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.clubGround },
  amount: { alignItems: 'center', padding: 12, borderRadius: 6, backgroundColor: colors.white },
  applied: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  underlined: { textDecorationLine: 'underline' },
});
