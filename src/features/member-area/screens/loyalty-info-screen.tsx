/*
 * Explains the club's points with texts, pictures and a list of questions, and lets a signed-in
 * member who is outside the club join. The figures in the questions come from the configuration in
 * the store, so they change with it. Joining takes place in a modal: the button opens it through
 * local state, the modal closes itself through the setter it receives, and a completed
 * registration closes the whole screen.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { ZvClubMemberModal } from '@/components/club/zv-club-member-modal';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { selectIsLogin, selectUser } from '@/core/store/account';
import {
  selectLoyaltyMaxEarnPointOneBooking,
  selectLoyaltyMaxEarnPointOneYear,
  selectLoyaltyMaxUsablePoint,
  selectLoyaltyMaxUsablePointRate,
  selectLoyaltyMinCart,
} from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import { getAccordionData } from '../logic/club-questions';
import { FaqZvClub } from '../parts/club/faq-zv-club';
import { ZvClubCards } from '../parts/club/zv-club-cards';

/** Explains the club. Members outside it can join here. */
export function LoyaltyInfoScreen() {
  const { close } = useCloseScreen();
  const isLogin = useAppSelector(selectIsLogin);
  const user = useAppSelector(selectUser);
  // Whether the modal is open. It lives here because the button sets it and the modal both reads
  // and sets it.
  const [isJoining, setIsJoining] = useState(false);
  // The limits are told apart only by their position, so their order has to match the parameters
  // of getAccordionData: minimum cart, most usable points, their rate, most earned in one booking,
  // most earned in a year. Each argument is a hook call, so none of them may be made conditional.
  const questions = getAccordionData(
    useAppSelector(selectLoyaltyMinCart),
    useAppSelector(selectLoyaltyMaxUsablePoint),
    useAppSelector(selectLoyaltyMaxUsablePointRate),
    useAppSelector(selectLoyaltyMaxEarnPointOneBooking),
    useAppSelector(selectLoyaltyMaxEarnPointOneYear),
  );
  // Button and modal share one condition. As soon as the store has the user as a club member, both
  // are gone, and guests never get them.
  return (
    <Screen
      testID="club-info-screen"
      backgroundColor={colors.ground}
      header={<NavigationBar title="VA Rude" isMarginHorizontalAuto />}
      contentStyle={styles.content}
    >
      <Column>
        <Image
          source={require('@/assets/png/loyalty/loyalty16-2.jpg')}
          alt=""
          resizeMode="contain"
          style={styles.header}
        />
        <Text role="heading" look="title">
          VA Rude Nedir?
        </Text>
        <Text style={styles.text}>
          VA Rude üyeleri internet sitemizden, mobil uygulamamızdan, çağrı merkezimizden ve yetkili acentelerimizden
          yaptıkları otel ve tur rezervasyonlarıyla ZV Puan kazanır, kazandıkları puanları sonraki rezervasyonlarında
          harcar.
        </Text>
        <Image
          source={require('@/assets/png/loyalty/loyalty17.png')}
          alt=""
          resizeMode="contain"
          style={styles.picture}
        />
        <Text role="heading" look="title">
          Nasıl Puan Kazanabilirim?
        </Text>
        <ZvClubCards cardBgColor={colors.white} />
        {isLogin && !user.isLoyaltyMember && (
          <>
            <PillButton
              testID="club-info-join-button"
              label="VA Rude’a Üye Ol"
              color={colors.accent}
              onPress={() => setIsJoining(true)}
              style={styles.join}
            />
            <ZvClubMemberModal
              modalVisible={isJoining}
              setModalVisible={setIsJoining}
              user={user}
              afterCompleted={close}
            />
          </>
        )}
        <FaqZvClub questions={questions} />
      </Column>
    </Screen>
  );
}

/**
 * A bundled picture brings its own pixel size as a default. The automatic height overrides it, so
 * the height follows from the width and the ratio: at a width of 360, the header is 170 high and
 * the picture 280.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: { width: '100%', height: 'auto', aspectRatio: 720 / 340, borderRadius: 12 },
  text: { lineHeight: 22 },
  picture: { width: '100%', height: 'auto', aspectRatio: 720 / 560, borderRadius: 12 },
  join: { minHeight: 36 },
});
