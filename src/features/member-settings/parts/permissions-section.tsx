/*
 * Shows a card with a data protection notice and a switch for each entry of permissionTypes. It
 * keeps no state: a switch shows permissions[type], and a flip calls onChange, so the caller has
 * to write the new value back for the switch to stay flipped. Both legal links hand their page to
 * openPage.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { pageAddress, type LegalDocument } from '@/core/helpers/legal-pages';

import { permissionTypes, type Permissions, type PermissionType } from '../logic/permissions';

import { FormSection } from './form-section';

/**
 * Both pages are built once, when the module loads, so the links get the same object on each
 * render.
 */
const notice = { title: 'Kişisel Verilerin Korunması', uri: pageAddress('kisisel-verilerin-korunmasi') };
const consent = { title: 'Açık Rıza Bilgilendirme', uri: pageAddress('acik-riza-bilgilendirme') };

interface PermissionsSectionProps {
  permissions: Permissions;
  /**
   * isGiven is the state after the flip, not the one before it.
   */
  onChange: (type: PermissionType, isGiven: boolean) => void;
  openPage: (page: LegalDocument) => void;
}

export function PermissionsSection({ permissions, onChange, openPage }: PermissionsSectionProps) {
  // A type without a text gets a label made of a link and a word. Such elements can't serve as
  // accessibilityLabel, so the switch repeats the sentence as a plain string; the two have to be
  // changed together.
  return (
    <FormSection>
      <LegalText>
        {'Kişisel verileriniz, 6698 sayılı yasa ve Aydınlatma metni kapsamında işlenmektedir. '}
        <LegalLink testID="permissions-notice-link" page={notice} onPress={openPage}>
          Aydınlatma Metni
        </LegalLink>
        {" 'ne buradan ulaşabilirsiniz."}
      </LegalText>
      <View style={styles.divider} />
      {permissionTypes.map(({ type, text }) => (
        <View key={type} style={styles.row}>
          <ToggleSwitch
            testID={`permissions-${type}-switch`}
            accessibilityLabel={text ?? 'Açık Rıza Metnini onaylıyorum'}
            value={permissions[type]}
            onValueChange={(isGiven) => onChange(type, isGiven)}
            trackColor={{ false: colors.line, true: colors.selected }}
            thumbColor={colors.white}
          />
          <LegalText style={styles.text}>
            {text ?? (
              <>
                <LegalLink testID="permissions-consent-link" page={consent} onPress={openPage}>
                  {'Açık Rıza Metnini '}
                </LegalLink>
                onaylıyorum
              </>
            )}
          </LegalText>
        </View>
      ))}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 12, backgroundColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 4 },
  text: { flex: 1 },
});
