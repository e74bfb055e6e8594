import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { TouchableInput } from '@/components/fields/touchable-input';
import { PillButton } from '@/components/pill-button';
import { fontSizes } from '@/components/size-classes';
import { Drawing, type DrawingName } from '@/icons/drawing';

interface SearchFieldRow {
  /** The field's part of its test identifier. */
  name: 'location' | 'date' | 'customer';
  icon: DrawingName;
  value?: string;
  placeholder: string;
  onPress: () => void;
}

interface SearchFormProps {
  fields: SearchFieldRow[];
  label: string;
  onSearch: () => void;
  testID: string;
}

/** Fields that open their pickers, and the button that searches. */
export function SearchForm({ fields, label, onSearch, testID }: SearchFormProps) {
  const navigation = useNavigation();
  // A second, hasty press must not open two screens or search twice.
  const once = (act: () => void) => () => {
    if (navigation.isFocused()) act();
  };

  return (
    <View style={styles.form}>
      {fields.map(({ name, icon, value, placeholder, onPress }) => (
        <TouchableInput
          key={name}
          icon={<Drawing name={icon} width={18} height={18} />}
          text={value || placeholder}
          hasArrow={name !== 'location'}
          onPress={once(onPress)}
          inputStyle={[styles.text, value ? styles.value : undefined]}
          testID={`${testID}-${name}-input`}
          accessibilityLabel={`${testID}-${name}-input`}
        />
      ))}
      <PillButton testID={`${testID}-button`} label={label} onPress={once(onSearch)} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  text: { fontSize: fontSizes.md, marginRight: 0 },
  value: { color: colors.ink },
  button: { marginTop: 16, marginHorizontal: 20 },
});
