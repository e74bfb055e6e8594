import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { columnStyle } from '@/components/column';
import { CustomTextInput, type CustomTextInputProps } from '@/components/fields/custom-text-input';
import { InnerLoader } from '@/components/inner-loader';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

interface SearchPageProps extends Pick<ComponentProps<typeof Screen>, 'scrolls' | 'edges'> {
  /** Bar above the field, with the way back. */
  bar: ReactNode;
  intro?: string;
  field: CustomTextInputProps;
  isBusy?: boolean;
  children: ReactNode;
}

/** Page on which a list is searched and an entry picked. */
export function SearchPage({ bar, intro, field, isBusy = false, children, ...screen }: SearchPageProps) {
  return (
    <Screen
      {...screen}
      isWide={false}
      scrollProps={{ keyboardDismissMode: 'on-drag' }}
      header={
        <View>
          {bar}
          <View style={styles.search}>
            {intro && <Text look="prose">{intro}</Text>}
            <CustomTextInput {...field} />
          </View>
        </View>
      }
    >
      {isBusy ? <InnerLoader /> : children}
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { ...columnStyle, paddingHorizontal: 20 } });
