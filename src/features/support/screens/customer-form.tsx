import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { RestingFields } from '@/components/fields/resting-fields';
import type { Form } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { PillButton } from '@/components/pill-button';
import { showAndThrow, showSuccessMessage } from '@/core/services/messages';
import { usePressRequest } from '@/core/services/use-request';
import { FeaturesSvg } from '@/icons/features-svg';

import type { FormRow } from '../logic/form-rows';
import { FormFields } from '../parts/form-fields';

interface CustomerFormProps<Values extends object> {
  form: Form<Values>;
  rows: FormRow<Values>[];
  send: () => Promise<unknown>;
  /** Message once the form is sent. */
  success: string;
  /** Called once the form is sent; empties it unless something else is given. */
  onSent?: () => void;
  buttonLabel?: string;
  buttonSide?: ViewStyle['alignSelf'];
  /** Whether an arrow follows the button's label. */
  hasArrow?: boolean;
  testID: string;
  /** Shown between the fields and the button. */
  children?: ReactNode;
}

/** Form that is sent to the agency. The outcome is shown wherever the traveller is by then. */
export function CustomerForm<Values extends object>({
  form,
  rows,
  send,
  success,
  onSent,
  buttonLabel = 'Gönder',
  buttonSide,
  hasArrow = true,
  testID,
  children,
}: CustomerFormProps<Values>) {
  const showField = useShowField();
  const request = usePressRequest();

  const submit = () =>
    request.send(() => send().then(() => showSuccessMessage(success), showAndThrow), onSent ?? (() => form.reset()));

  return (
    <View>
      <RestingFields isSending={request.isBusy}>
        <FormFields form={form} rows={rows} testID={testID} />
        {children}
      </RestingFields>
      <PillButton
        testID={`${testID}-send-button`}
        label={buttonLabel}
        icon={hasArrow && <FeaturesSvg icon="arrow-right" width={10} height={10} color={colors.white} />}
        loading={request.isBusy}
        onPress={() => form.check(submit, showField)}
        style={[styles.button, { alignSelf: buttonSide }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 140, marginTop: 12, paddingHorizontal: 28 },
});
