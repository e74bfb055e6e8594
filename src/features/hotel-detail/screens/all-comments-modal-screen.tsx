/*
 * Lists all guest comments in a modal. The comments arrive with the route, are copied into state
 * after a short pause and only then drawn, so the first render stays cheap.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalHeader } from '@/components/bars/modal-header';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import type { GuestComment } from '@/core/records/hotel-page';

import { CommentItem } from '../parts/comments/comment-item';

/** Drawn after the page has opened: hundreds of comments would delay it. */
const PAUSE_MS = 50;

export function AllCommentsModalScreen({ route }: ScreenProps<HotelStackRoutes, 'AllCommentsModalScreen'>) {
  const { comments } = route.params;
  // Undefined until the first pause is over.
  const [ready, setReady] = useState<GuestComment[]>();
  // Clearing the timer stops a late update after the screen has closed, or one with an old list
  // after the route has changed.
  useEffect(() => {
    const pause = setTimeout(() => setReady(comments), PAUSE_MS);
    return () => clearTimeout(pause);
  }, [comments]);
  // Compares by reference: when the route brings another array, the old comments disappear at once
  // instead of standing there until the new pause ends.
  const shown = (ready === comments && ready) || [];

  return (
    <Screen header={<ModalHeader text="Tüm Yorumlar" line />}>
      {shown.map((comment, index) => (
        <CommentItem key={index} testID={`all-comments-item-${index}`} comment={comment} />
      ))}
      {shown.length === 0 && (
        <View style={styles.empty}>
          <Text color={colors.hint}>Yorum bulunamadı.</Text>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
