/*
 * Draws a search form from data: three pressable fields in a fixed order, then the search button.
 * It stores no input; texts come in through `fields`, and presses go out through the callbacks.
 * Hotel and tour can share it because placeholders, label and test identifiers are handed in too.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { TouchableInput } from '@/components/fields/touchable-input';
import { PillButton } from '@/components/pill-button';
import { fontSizes } from '@/components/size-classes';
import { Drawing, type DrawingName } from '@/icons/drawing';

/** Icons of the fields, in their order. A field's name is part of its test identifier. */
const icons = { location: 'PinIcon', date: 'HostingIcon', customer: 'HostingNumberIcon' } as const;
/**
 * Derived from `icons`, so a field added there won't compile until each record of fields and
 * placeholders has it too.
 */
type FieldName = keyof typeof icons;

export interface SearchFormData {
  fields: Record<FieldName, { value?: string; onPress: () => void }>;
  onSearch: () => void;
}

interface SearchFormProps extends SearchFormData {
  placeholders: Record<FieldName, string>;
  label: string;
  testID: string;
}

/** Fields that open their pickers, and the button that searches. */
export function SearchForm({ fields, placeholders, label, onSearch, testID }: SearchFormProps) {
  // `Object.entries` keeps the order in which `icons` is written, but types its keys as plain
  // strings, hence the cast.
  return (
    <View style={styles.form}>
      {(Object.entries(icons) as [FieldName, DrawingName][]).map(([name, icon]) => {
        // An empty text counts as no value: the placeholder is shown, without the ink colour of a
        // real value.
        const { value, onPress } = fields[name];
        return (
          <TouchableInput
            key={name}
            icon={<Drawing name={icon} width={18} height={18} />}
            text={value || placeholders[name]}
            hasArrow={name !== 'location'}
            onPress={onPress}
            inputStyle={[styles.text, value ? styles.value : undefined]}
            testID={`${testID}-${name}-input`}
            accessibilityLabel={`${testID}-${name}-input`}
          />
        );
      })}
      <PillButton testID={`${testID}-button`} label={label} onPress={onSearch} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  text: { fontSize: fontSizes.md, marginRight: 0 },
  value: { color: colors.ink },
  button: { marginTop: 16, marginHorizontal: 20 },
});
