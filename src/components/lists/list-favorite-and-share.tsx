import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { WarningModal } from '@/components/dialogs/warning-modal';
import { useHotelTheme } from '@/components/hotel-look';
import { Touchable, type TouchableProps } from '@/components/touchable';
import { getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelPageRoutes } from '@/core/navigation/routes';
import { Failure } from '@/core/services/failures';
import type { Product } from '@/core/services/favorites';
import { showErrorMessage } from '@/core/services/messages';
import { useFavorite } from '@/core/services/use-favorite';
import { settings } from '@/core/settings';
import { Drawing, type DrawingName } from '@/icons/drawing';
import { shareText } from '@/platform/share';

import { useRowState } from './use-row-state';

interface ListFavoriteAndShareProps extends Product {
  /** Path of the product on the web site. */
  b2cUrl?: string;
  setLoading?: (isLoading: boolean) => void;
  /** Opens the product's page as it is now, for a guest who comes back from signing in. */
  pageParams?: Pick<HotelPageRoutes['HotelDetailScreen'], 'fromList' | 'transport'> | { url?: string };
  testID?: string;
}

/** Heart and share button of cards and product pages. */
export function ListFavoriteAndShare(props: ListFavoriteAndShareProps) {
  const { b2cUrl = '', setLoading, pageParams, testID = 'product', ...product } = props;
  const { isPremium, textColor } = useHotelTheme();
  const { isMember, isFilled, ...heart } = useFavorite(product);
  const [isAsking, setIsAsking] = useState(false);
  const [isSharing, setIsSharing] = useRowState(product.id, false);

  function pressHeart() {
    if (!isMember) return setIsAsking(true);
    heart.toggle(setLoading);
  }

  function signIn() {
    setIsAsking(false);
    heart.signIn(pageParams);
  }

  async function share() {
    // Some paths begin with a slash.
    const address = `${settings.RUVUR_BACKREF}/${b2cUrl.replace(/^\/+/, '')}`;
    try {
      await shareText(`#dahafazla ayrıcalıklı tatil için göz at: ${address}`);
    } catch (error) {
      if (String(error).includes('User did not share')) return;
      showErrorMessage(new Failure('app', 'İşlem sırasında bir hata oluştu. Lütfen daha sonra tekrar deneyiniz.'));
    }
  }

  const frame = isPremium ? styles.premium : styles.plain;
  return (
    <View style={styles.column}>
      <View style={[styles.row, { gap: getResponsiveSpacing(4, 8) }]}>
        <RoundButton
          testID={`${testID}-favorite-button`}
          accessibilityHint="Favori"
          aria-selected={isFilled}
          icon={isFilled ? 'heart' : 'heart-outline'}
          color={isFilled && !isPremium ? colors.danger : textColor}
          onPress={pressHeart}
          style={frame}
        />
        <RoundButton
          testID={`${testID}-share-button`}
          accessibilityHint="Paylaş"
          aria-expanded={isSharing}
          icon="share"
          color={textColor}
          onPress={() => setIsSharing(!isSharing)}
          style={frame}
        />
      </View>
      {isSharing && (
        <View style={[styles.row, styles.strip, frame]}>
          <RoundButton
            testID={`${testID}-facebook-button`}
            icon="facebook"
            accessibilityHint="Facebook"
            color={textColor}
            onPress={share}
          />
          <RoundButton
            testID={`${testID}-whatsapp-button`}
            icon="whatsapp"
            accessibilityHint="WhatsApp"
            color={textColor}
            onPress={share}
          />
        </View>
      )}
      <WarningModal
        visible={isAsking}
        setVisible={() => setIsAsking(false)}
        text="Favori listenize eklemek için giriş yapmak ister misiniz?"
        onConfirm={signIn}
        isConfirmButtonBackgroundColorBlue
      />
    </View>
  );
}

interface RoundButtonProps extends TouchableProps {
  icon: DrawingName;
  color: string;
}

function RoundButton({ icon, color, style, ...rest }: RoundButtonProps) {
  const size = getResponsiveSpacing(28, 32);
  return (
    <Touchable
      hitSlop={6}
      {...rest}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      <Drawing name={icon} width={16} color={color} />
    </Touchable>
  );
}

const frameColors = { plain: '#BEC4CB', premium: 'rgba(255, 255, 255, 0.7)' };

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  row: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center' },
  plain: { borderWidth: 1, borderColor: frameColors.plain, backgroundColor: colors.white },
  premium: { borderWidth: 1, borderColor: frameColors.premium },
  strip: { gap: 4, marginTop: 4, paddingHorizontal: 4, borderRadius: 16 },
});
