/*
 * Draws a preview card for favourites or for reviews, with the type choosing icon, title and empty
 * text from one table. What follows the title depends on the items: nothing while they are
 * undefined, a sentence when the list is empty, otherwise a row of pictures drawn by LastItem. The
 * items have no press handler of their own, since the card around them takes the press.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getPhotoURI } from '@/core/helpers/photos';
import type { LastTwoItem } from '@/core/records/member';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The keys are also the values allowed for the type prop, and they end up in the testID, as in
 * account-favorite-section. Renaming one changes both.
 */
const kinds = {
  favorite: { icon: 'heart-filled', title: 'Favoriler', empty: 'Henüz bir favoriniz bulunmamaktadır.' },
  comment: { icon: 'comment', title: 'Yorumlar', empty: 'Henüz bir yorumunuz bulunmamaktadır.' },
} as const;

interface FavoritesAndCommentsProps {
  type: keyof typeof kinds;
  /** Undefined until they are known. */
  items?: LastTwoItem[];
  onPress: () => void;
}

/** The member's latest favourites or reviews. The whole card leads to all of them. */
export function FavoritesAndComments({ type, items, onPress }: FavoritesAndCommentsProps) {
  const { icon, title, empty } = kinds[type];
  // An undefined list fails both checks below, so the card doesn't claim to be empty before the
  // answer is there. The double negation turns a length of 0 into false; a bare 0 would be
  // rendered as text outside a Text, which React Native doesn't allow.
  return (
    <Touchable testID={`account-${type}-section`} onPress={onPress}>
      <Card style={styles.card}>
        <View style={styles.title}>
          <FeaturesSvg icon={icon} width={15} height={15} color={colors.ink} />
          <Text look="strong">{title}</Text>
          <FeaturesSvg icon="arrow-right" width={6} height={10} />
        </View>
        {items?.length === 0 && (
          <Text look="detail" color={colors.hint} style={styles.empty}>
            {empty}
          </Text>
        )}
        {!!items?.length && (
          <View style={styles.items}>
            {items.map((item, index) => (
              <LastItem key={index} {...item} isFavorite={type === 'favorite'} />
            ))}
          </View>
        )}
      </Card>
    </Touchable>
  );
}

function LastItem({ photoUrl, productName, point, isFavorite }: LastTwoItem & { isFavorite: boolean }) {
  // Only a number other than 0 makes a score: 8 is shown as 8/10, while 0, a string or a missing
  // point shows none. Favourites are excluded because their heart takes the same corner.
  const score = typeof point === 'number' && point !== 0 && !isFavorite;
  return (
    <View style={styles.item}>
      <Picture source={getPhotoURI(photoUrl) || undefined} contentFit="cover" style={styles.photo} />
      {isFavorite && (
        <View style={[styles.corner, styles.heart]}>
          <FeaturesSvg icon="heart-filled" width={12} height={12} color={colors.errorFrame} />
        </View>
      )}
      {score && (
        <View style={[styles.corner, styles.score]}>
          <Text fontFamily="semibold" fontSize={11} color={colors.white}>{`${point}/10`}</Text>
        </View>
      )}
      <Text look="caption" numberOfLines={1}>
        {productName}
      </Text>
    </View>
  );
}

/**
 * The limit of 50% matters for a single item, which flex alone would stretch over the whole row.
 * In a row of 300 points one item gets 150, and two get (300 - 12) / 2 = 144 each.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  empty: { textAlign: 'center' },
  items: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  item: { flex: 1, maxWidth: '50%', gap: 6 },
  photo: { height: 64, borderWidth: 1, borderColor: colors.cardLine, borderRadius: 8, backgroundColor: colors.picture },
  corner: { position: 'absolute', top: 6, right: 6, borderRadius: 6 },
  heart: { padding: 4, borderRadius: 10, backgroundColor: colors.white },
  score: { paddingVertical: 2, paddingHorizontal: 6, backgroundColor: colors.accent },
});
