import { Dimensions, Modal, Pressable, StyleSheet, View } from 'react-native';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { Text } from '@/components/text';
import { hideAlert, selectAlert } from '@/core/store/alert';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FeaturesSvg } from '@/icons/features-svg';

const boxWidth = Dimensions.get('window').width - 48;

/** The app's message box. It follows the alert slice; what comes after closing is the slice's, too. */
export function AlertModal() {
  const alert = useAppSelector(selectAlert);
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  if (!alert.show) return null;

  const close = () => {
    // Emptied first: a second press finds nothing to run again.
    dispatch(hideAlert());
    const steps = alert.goBackCount && alert.goBackCount > 0 ? alert.goBackCount : alert.shouldGoBack ? 1 : 0;
    if (steps > 0) {
      for (let step = 0; step < steps && navigation.canGoBack(); step++) navigation.goBack();
    } else if (alert.hasRoute && alert.route) {
      navigation.navigate(alert.route, alert.routeParams);
    }
    alert.onPress?.();
  };

  return (
    // The back key doesn't close it: the traveller has to read it.
    <Modal transparent visible animationType="none" onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.box} accessibilityRole="alert" testID="alert-modal">
          <View style={styles.header}>
            <Text fontFamily="semibold" fontSize={16}>
              {alert.type === 'success' ? '' : 'Uyarı'}
            </Text>
            <Pressable
              onPress={close}
              hitSlop={12}
              accessibilityRole="button"
              testID="alert-modal-close-button"
              accessibilityLabel="alert-modal-close-button"
            >
              <FeaturesSvg icon="close-modal" color="rgb(63,83,108)" />
            </Pressable>
          </View>
          <View style={styles.body}>
            <FeaturesSvg icon={`${alert.type}-icon`} width={48} height={48} />
            {alert.bold ? (
              <Text fontFamily="bold" style={styles.line}>
                {alert.bold}
              </Text>
            ) : null}
            {alert.msg ? <Text style={styles.line}>{alert.msg}</Text> : null}
            {alert.msgList.map((line, index) => (
              <Text key={index} style={styles.line}>
                {line}
              </Text>
            ))}
            <Pressable
              onPress={close}
              style={styles.button}
              accessibilityRole="button"
              testID="alert-modal-ok-button"
              accessibilityLabel="alert-modal-ok-button"
            >
              <Text fontFamily="semibold" color="#fff">
                TAMAM
              </Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  box: {
    width: boxWidth,
    maxWidth: 480,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgb(207,212,218)',
  },
  body: {
    alignItems: 'center',
    padding: 20,
  },
  line: {
    marginTop: 12,
    lineHeight: 20,
    textAlign: 'center',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 140,
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    backgroundColor: 'rgb(54,89,173)',
  },
});
