/*
 * Draws the button that fits a price's action and, independently of it, a warning from its
 * handicap. A price can therefore show both, one of them or nothing. The table of buttons decides
 * the label, the look and which of the two callbacks a press reaches.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getResponsiveHeight } from '@/core/helpers/size';
import type { RoomPrice, RoomPriceAction } from '@/core/records/hotel-page';
import { FeaturesSvg } from '@/icons/features-svg';

interface RoomCardActionsProps {
  roomPrice: RoomPrice;
  onReserve: () => void;
  onCallBack: () => void;
  testID: string;
}

/** Label by action. Some prices sold by telephone have the label of those booked online. */
const buttons: Partial<Record<RoomPriceAction, { label: string; isCall?: boolean; isOutlined?: boolean }>> = {
  reservation: { label: 'Rezervasyon Yap' },
  askandsell: { label: 'Rezervasyon Yap', isCall: true },
  letwecall: { label: 'Sizi Arayalım', isCall: true, isOutlined: true },
};

/** The button of a price, with the reason if it can't be booked. */
export function RoomCardActions({ roomPrice, onReserve, onCallBack, testID }: RoomCardActionsProps) {
  const { activeTabBorderColor, mapTextColor, redBoxText } = useHotelTheme();
  const { action, handicap } = roomPrice;
  // Stays undefined without an action and for one that the table lacks, such as 'hideprice', so no
  // button is drawn.
  const button = action && buttons[action];
  // The code 'none' suppresses the warning even if a detail is present. Any other code, or a
  // missing one, lets the detail through: 'stop' with a text shows that text, 'ask' without one
  // shows nothing.
  const warning = handicap?.code !== 'none' && handicap?.detail;
  // Look and callback are chosen separately. For 'askandsell' the button is filled and its test ID
  // ends in 'reserve', yet a press calls onCallBack.
  return (
    <>
      {button && (
        <Touchable
          testID={`${testID}-${button.isOutlined ? 'call-me' : 'reserve'}`}
          hitSlop={6}
          onPress={button.isCall ? onCallBack : onReserve}
          style={[
            styles.button,
            { borderColor: activeTabBorderColor },
            !button.isOutlined && { backgroundColor: activeTabBorderColor },
          ]}
        >
          <Text
            fontFamily="semibold"
            fontSize={labelSize}
            color={button.isOutlined ? activeTabBorderColor : mapTextColor}
          >
            {button.label}
          </Text>
        </Touchable>
      )}
      {!!warning && (
        <View testID={`${testID}-warning`} style={styles.warning}>
          <FeaturesSvg icon="info" width={14} height={14} color={redBoxText} />
          <Text look="caption" color={redBoxText} style={styles.text}>
            {warning}
          </Text>
        </View>
      )}
    </>
  );
}

const labelSize = getResponsiveFontSize(14, 18);
/**
 * Half of this is the button's corner radius, which makes the ends round: 36 gives 18, and 50
 * gives 25. The styles read it while the module loads, so it has to come first.
 */
const height = getResponsiveHeight(36, 50);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', height, borderWidth: 1, borderRadius: height / 2 },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.errorTint,
  },
  text: { flexShrink: 1 },
});
