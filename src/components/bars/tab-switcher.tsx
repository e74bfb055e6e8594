import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

export interface TabSwitcherTab<Value extends string = string> {
  value: Value;
  label: string;
}

interface TabSwitcherProps<Value extends string> {
  tabs: TabSwitcherTab<Value>[];
  activeTab: Value;
  /** Called for the active tab too. */
  onTabChange: (value: Value) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inactiveTabBackgroundColor?: string;
  tabBorderColor?: string;
}

export function TabSwitcher<Value extends string>({
  tabs,
  activeTab,
  onTabChange,
  containerStyle,
  inactiveTabBackgroundColor = colors.white,
  tabBorderColor,
}: TabSwitcherProps<Value>) {
  return (
    <View role="tablist" style={[styles.row, tabBorderColor && { borderColor: tabBorderColor }, containerStyle]}>
      {tabs.map(({ value, label }, index) => {
        const active = value === activeTab;
        return (
          <Touchable
            key={value}
            testID={`tab-${value}`}
            accessibilityLabel={label}
            accessibilityRole="tab"
            aria-selected={active}
            onPress={() => onTabChange(value)}
            style={[
              styles.tab,
              { backgroundColor: active ? colors.ink : inactiveTabBackgroundColor },
              tabBorderColor && index > 0 && { borderLeftWidth: 1, borderLeftColor: tabBorderColor },
            ]}
          >
            <Text
              fontFamily={active ? 'medium' : 'regular'}
              fontSize={getSmallScreenSize(14, 12)}
              color={active ? colors.white : colors.ink}
              style={styles.label}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.separator,
    borderRadius: 8,
    overflow: 'hidden',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  // Hardly any space at the sides: three long labels just fit a narrow phone.
  label: { paddingHorizontal: 2, textAlign: 'center' },
});
