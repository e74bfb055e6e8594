import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';

import { AddMark, OptionRow } from './option-row';

interface GuestRowProps {
  title: string;
  name: string;
  surname: string;
  onPress: () => void;
  testID: string;
}

/** Row of a guest whose form is a page of its own. */
export function GuestRow({ title, name, surname, ...press }: GuestRowProps) {
  return (
    <OptionRow {...press}>
      <Text style={styles.name}>{`${title} ${name} ${surname}`}</Text>
      {!name && <AddMark />}
    </OptionRow>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 } });
