import { StyleSheet } from 'react-native';

export const filterStyles = StyleSheet.create({
  /** Each block of the filter screen ends with a line. */
  block: { paddingVertical: 16, borderColor: 'rgb(236,238,244)', borderBottomWidth: 1 },
});
