import { useState, type ReactNode } from 'react';
import { Animated, Dimensions, PanResponder, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { selectIsLogin } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { AppWatcherModal } from './app-watcher-modal';
import { EnvModal } from './env-modal';

const closingMs = 200;

/** Moves with the finger, up and down only, and stays where it is let go. */
function createDrag(top: Animated.Value) {
  let wasDragged = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => (wasDragged = false),
    onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 5,
    onPanResponderGrant: () => {
      wasDragged = true;
      top.extractOffset();
    },
    onPanResponderMove: (_, { dy }) => top.setValue(dy),
  });
  return { panHandlers, wasDragged: () => wasDragged };
}

/** A handle at the right edge; its menu opens the two dialogs. */
export function DevToolsOverlay() {
  const isLogin = useAppSelector(selectIsLogin);
  const [isOpen, setIsOpen] = useState(false);
  const [dialog, setDialog] = useState<'watcher' | 'environment' | null>(null);
  const [top] = useState(() => new Animated.Value(Dimensions.get('window').height * 0.4));
  const [drag] = useState(() => createDrag(top));
  const [opening] = useState(() => new Animated.Value(0));

  const toggleMenu = () => {
    setIsOpen(!isOpen);
    Animated.spring(opening, { toValue: isOpen ? 0 : 1, friction: 8, tension: 65, useNativeDriver: false }).start();
  };
  // A mouse also clicks where it ends a drag.
  const pressHandle = () => {
    if (!drag.wasDragged()) toggleMenu();
  };
  const handleAction = (chosen: typeof dialog) => {
    toggleMenu();
    setTimeout(() => setDialog(chosen), closingMs);
  };
  const show = (shown: typeof dialog) => (visible: boolean) => setDialog(visible ? shown : null);

  const panelStyle = {
    pointerEvents: isOpen ? ('auto' as const) : ('none' as const),
    opacity: opening.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.6, 1] }),
    transform: [{ translateX: opening.interpolate({ inputRange: [0, 1], outputRange: [160, 0] }) }],
  };
  const rotate = opening.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <>
      <Animated.View style={[styles.overlay, { transform: [{ translateY: top }] }]}>
        <Animated.View style={[styles.panel, panelStyle]}>
          <Entry
            testID="dev-tools-watcher-button"
            label="App Watcher"
            icon={<FeaturesSvg icon="eye" width={16} height={16} color={colors.white} />}
            onPress={() => handleAction('watcher')}
          />
          {!isLogin && (
            <>
              <View style={styles.divider} />
              <Entry
                testID="dev-tools-environment-button"
                label="Ortam Değiştir"
                icon={<Drawing name="filter" width={16} height={16} color={colors.white} />}
                onPress={() => handleAction('environment')}
              />
            </>
          )}
        </Animated.View>
        <View {...drag.panHandlers}>
          <Touchable testID="dev-tools-handle" hitSlop={8} onPress={pressHandle} style={styles.handle}>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Text color={colors.white} fontSize={18} style={styles.arrow}>
                ‹
              </Text>
            </Animated.View>
          </Touchable>
        </View>
      </Animated.View>
      <AppWatcherModal visible={dialog === 'watcher'} setVisible={show('watcher')} />
      <EnvModal visible={dialog === 'environment'} setVisible={show('environment')} />
    </>
  );
}

interface EntryProps {
  testID: string;
  label: string;
  icon: ReactNode;
  onPress: () => void;
}

function Entry({ label, icon, ...rest }: EntryProps) {
  return (
    <Touchable {...rest} style={styles.entry}>
      {icon}
      <Text look="caption" color={colors.white}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  panel: { marginRight: 8, borderRadius: 8, backgroundColor: colors.notice },
  divider: { height: StyleSheet.hairlineWidth, marginHorizontal: 12, backgroundColor: colors.white },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.notice,
  },
  arrow: { lineHeight: 20 },
});
