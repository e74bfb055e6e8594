import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ErrorText } from '@/components/error-text';
import { useKeyboardCover } from '@/components/keyboard';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { TextField, type TextFieldRef } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

import { MessageBox, MessageLine } from './message-box';
import { ModalWindow } from './modal-window';
import { OtpDigitInput } from './otp-digit-input';
import { formatTimeLeft, isExpired, isLocked, OTP_LENGTH, readCode } from './otp-state';
import { useOtpController, type OtpOperations } from './use-otp-controller';

interface OtpVerifyModalProps extends Omit<OtpOperations, 'onVerified'> {
  /** Each time it turns true a new code is sent. */
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  email?: string;
  phone?: string;
  title?: string;
  text?: string;
  phoneText?: string;
  testID?: string;
  onExitPressed?: () => void;
  onConfirmCompletedWithCode?: (code: string) => void;
  onConfirmCompleted?: () => void;
}

/** Asks for the code that the server sent by e-mail or SMS. Closing and reopening has a new one sent. */
export function OtpVerifyModalComponent({ modalVisible, ...rest }: OtpVerifyModalProps) {
  return modalVisible && <OpenDialog {...rest} />;
}

function OpenDialog({
  setModalVisible,
  testID = 'otp-verify-modal',
  onExitPressed,
  onConfirmCompletedWithCode,
  onConfirmCompleted,
  sendCode,
  verifyCode,
  ...texts
}: Omit<OtpVerifyModalProps, 'modalVisible'>) {
  function onVerified(code: string) {
    setModalVisible(false);
    setTimeout(() => {
      onConfirmCompletedWithCode?.(code);
      onConfirmCompleted?.();
    }, 300);
  }
  const { state, type, verify } = useOtpController({ sendCode, verifyCode, onVerified });
  const { isBusy, secondsLeft, wrongCodeCounter } = state;
  const { cover, onLayout } = useKeyboardCover();

  function exit() {
    onExitPressed?.();
    setModalVisible(false);
  }

  if (isExpired(state) && !isBusy) {
    return (
      <MessageBox title="Uyarı" icon="error-icon" onClose={exit} testID={`${testID}-expired`}>
        <MessageLine>Sizin için ayrılmış süre dolmuştur. Lütfen daha sonra tekrar deneyiniz.</MessageLine>
      </MessageBox>
    );
  }
  return (
    <ModalWindow label="Doğrulama kodu" animationType="slide" onRequestClose={() => {}}>
      <View onLayout={onLayout} style={[styles.area, { paddingBottom: cover }]}>
        {!isExpired(state) && (
          <View style={styles.card}>
            <Touchable
              testID={`${testID}-close-button`}
              accessibilityHint="Kapat"
              hitSlop={12}
              onPress={exit}
              style={styles.close}
            >
              <FeaturesSvg icon="close-circle" width={24} height={24} color={cardColors.close} />
            </Touchable>
            <Explanation {...texts} />
            <CodeField testID={testID} typed={state.typed} onChange={type} isSent={state.isSent} />
            <Text testID={`${testID}-timer`} style={styles.centred}>
              {`Kalan süre: ${formatTimeLeft(secondsLeft)}`}
            </Text>
            {wrongCodeCounter > 0 && !isBusy && (
              <ErrorText testID={`${testID}-error-message`} role="alert" style={styles.centred}>
                Hatalı kod girdiniz. Lütfen tekrar deneyiniz.
              </ErrorText>
            )}
            {!isLocked(state) && (
              <PillButton
                testID={`${testID}-verify-button`}
                label="Doğrula"
                color={colors.selected}
                loading={isBusy}
                onPress={verify}
                style={isBusy && styles.busy}
              />
            )}
          </View>
        )}
      </View>
    </ModalWindow>
  );
}

type Texts = Pick<OtpVerifyModalProps, 'email' | 'phone' | 'title' | 'text' | 'phoneText'>;

function Explanation({ email, phone, title, text, phoneText }: Texts) {
  const ending = `gönderilen ${OTP_LENGTH} haneli kodu gir.`;
  const parts = [
    title && text && { heading: title, line: text, start: phoneText },
    email && { heading: 'E-posta adresini doğrula', line: `${email} adresine ${ending}` },
    phone && { heading: 'Telefon numarasını doğrula', line: `${phone} telefon numarasına ${ending}` },
  ];
  const shown = parts.flatMap((part) => part || []);
  return shown.map(({ heading, start, line }, index) => (
    <View key={heading} style={[styles.part, index === 0 && styles.besideClose]}>
      <Text look="price" accessibilityRole="header" aria-level={2}>
        {heading}
      </Text>
      <Text>
        {!!start && <Text look="emphasis">{`${start} `}</Text>}
        {line}
      </Text>
    </View>
  ));
}

interface CodeFieldProps {
  testID: string;
  typed: string;
  onChange: (text: string) => void;
  /** The field takes the focus once there is a code to type. */
  isSent: boolean;
}

/** Six boxes under one invisible field, so that typing, pasting and the keyboard's own offer all work. */
function CodeField({ testID, typed, onChange, isSent }: CodeFieldProps) {
  const field = useRef<TextFieldRef>(null);
  const [isFocused, setIsFocused] = useState(false);
  const code = readCode(typed);

  useEffect(() => {
    if (!isSent) return;
    const timer = setTimeout(() => field.current?.focus(), 300);
    return () => clearTimeout(timer);
  }, [isSent]);

  return (
    <View>
      <View aria-hidden style={styles.boxes}>
        {Array.from({ length: OTP_LENGTH }, (_, index) => (
          <OtpDigitInput
            key={index}
            index={index}
            testID={testID}
            value={code[index] ?? ''}
            isActive={isFocused && index === code.length}
          />
        ))}
      </View>
      <TextField
        ref={field}
        testID={`${testID}-hidden-input`}
        accessibilityLabel={`${testID}-hidden-input`}
        accessibilityHint={`${OTP_LENGTH} haneli kod`}
        value={typed}
        onChangeText={onChange}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        maxLength={OTP_LENGTH}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        autoCapitalize="none"
        selectionColor="transparent"
        style={styles.field}
      />
    </View>
  );
}

const cardColors = { close: '#222', shadow: 'rgba(63, 83, 108, 0.35)' };

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '90%',
    maxWidth: 480,
    gap: 16,
    padding: 16,
    borderRadius: 13,
    backgroundColor: colors.white,
    boxShadow: `0 4px 24px ${cardColors.shadow}`,
  },
  close: { alignSelf: 'flex-end' },
  part: { gap: 4 },
  besideClose: { marginTop: -20 },
  boxes: { flexDirection: 'row', justifyContent: 'space-between' },
  // At 0.01, iPhones give it no touches.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02 },
  centred: { textAlign: 'center' },
  busy: { opacity: 0.7 },
});
