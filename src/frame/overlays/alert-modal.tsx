import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { MessageBox, MessageLine } from '@/components/dialogs/message-box';
import { store } from '@/core/store';
import { hideAlert, selectAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';

/** Message box of the app, as the alert slice describes it, including what follows its closing. */
export function AlertModal() {
  const alert = useAppSelector(selectAlert);
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  if (!alert.show) return null;

  const close = () => {
    // Cleared first, so that a second press finds nothing to run again.
    store.dispatch(hideAlert());
    const steps = alert.goBackCount && alert.goBackCount > 0 ? alert.goBackCount : alert.shouldGoBack ? 1 : 0;
    if (steps > 0) {
      for (let step = 0; step < steps && navigation.canGoBack(); step++) navigation.goBack();
    } else if (alert.hasRoute && alert.route) {
      // Returns to a route that is already open.
      navigation.navigate(alert.route, alert.routeParams, { pop: true });
    }
    alert.onPress?.();
  };

  return (
    <MessageBox
      title={alert.type === 'success' ? '' : 'Uyarı'}
      icon={alert.type ? `${alert.type}-icon` : 'general'}
      onClose={close}
      testID="alert-modal"
    >
      {alert.bold ? <MessageLine isBold>{alert.bold}</MessageLine> : null}
      {alert.msg ? <MessageLine>{alert.msg}</MessageLine> : null}
      {alert.msgList.map((line, index) => (
        <MessageLine key={index}>{line}</MessageLine>
      ))}
    </MessageBox>
  );
}
