/*
 * Shows the dialog for joining the club and leads from consent to a confirmed code. The caller
 * owns the visibility, while the tick and the warning live here and outlast a closed window. One
 * window gives way to the next: the dialog closes first, then `openNext` brings up a legal text or
 * the code dialog. Closing a legal text opens this dialog again, and a confirmed code starts the
 * joining request.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { useNextWindow } from '@/components/dialogs/use-next-window';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { MainButtonNew } from '@/components/main-button';
import { webViewValues, type LegalDocument } from '@/core/helpers/legal-pages';
import type { AccountUser } from '@/core/records/member';
import { joinClub } from '@/core/services/club-membership';

interface ZvClubMemberModalProps {
  modalVisible: boolean;
  /**
   * Called with true as well, when the member comes back from a legal text.
   */
  setModalVisible: (isVisible: boolean) => void;
  user: AccountUser;
  /** Called once the member has joined. */
  afterCompleted?: () => void;
}

/**
 * Taken by position, so the order in `webViewValues` matters: agreement, notice, consent. The cast
 * keeps the type checker from noticing a change there.
 */
const [agreement, notice, consent] = webViewValues as [LegalDocument, LegalDocument, LegalDocument];

/** Dialog to join the club: consents, a code to the member's phone, then the request. */
export function ZvClubMemberModal({ modalVisible, setModalVisible, user, afterCompleted }: ZvClubMemberModalProps) {
  const { phoneNumber } = user;
  const [isTicked, setIsTicked] = useState(false);
  // Set by an attempt to send without the tick, so the warning does not greet a member who has
  // only just opened the dialog.
  const [isWarned, setIsWarned] = useState(false);
  const { confirm, codeDialog } = useCodeConfirmation();
  const openNext = useNextWindow();
  // The way back goes through `openNext` too, so that the dialog opens as the window after the
  // legal text.
  const { openPage, pageWindow } = useLegalPage({ onClose: () => openNext(() => setModalVisible(true)) });

  // Either change of the tick takes the warning away; it returns only with another attempt to
  // send.
  function tick(isAgreed: boolean) {
    setIsTicked(isAgreed);
    setIsWarned(false);
  }

  // The component stays mounted while hidden, so the tick would still be there at the next
  // opening. Clearing it makes the member agree anew.
  function close() {
    setModalVisible(false);
    setIsTicked(false);
  }

  // Hides the dialog without `close`, which would clear the tick: whoever reads a text finds the
  // consent as it was.
  function leaveFor(page: LegalDocument) {
    setModalVisible(false);
    openNext(() => openPage(page));
  }

  function send() {
    // Without the tick the dialog stays open and no code is requested.
    if (!isTicked) return setIsWarned(true);
    // Clears the tick as well, so a member who gives up at the code has to agree again.
    close();
    openNext(() =>
      confirm({
        phone: phoneNumber,
        words: {
          title: "VA Rude'a Üye Ol",
          text: `${phoneNumber} numaralı telefonunuza gelen doğrulama kodu ile VA Rude Üyeliğinizi başlatabilirsiniz.`,
        },
        // The request is not awaited here. `afterCompleted` goes along with the code, so it is not
        // called when the code is merely confirmed.
        onConfirmed: (code) => void joinClub(code, afterCompleted),
      }),
    );
  }

  // The page window and the code dialog stand outside the condition, because they are shown while
  // `modalVisible` is false. Inside it they would vanish together with the dialog that opened
  // them.
  return (
    <>
      {modalVisible && (
        <ModalWindow label="VA Rude'a Üye Ol" animationType="slide" onRequestClose={close}>
          <View style={styles.area}>
            <View testID="zv-club-member-modal" style={styles.card}>
              <CloseCross
                testID="zv-club-member-modal-close-button"
                icon="close-circle"
                size={24}
                onPress={close}
                style={styles.close}
              />
              <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
                <Image source={require('@/assets/png/home.png')} resizeMode="contain" style={styles.logo} />
                <CustomTextInput
                  testID="zv-club-member-modal-phone-input"
                  accessibilityHint="Telefon numarası"
                  value={phoneNumber}
                  editable={false}
                  containerStyle={styles.phone}
                />
                <ConsentBox
                  testID="zv-club-member-modal-consent-checkbox"
                  shape="circle"
                  wordsTick={false}
                  isChecked={isTicked}
                  onValueChange={tick}
                  error={
                    isWarned && !isTicked
                      ? "VA Rude Üyelik Sözleşmesi'ni ve VA Rude Açık Rıza Metinleri'ni onaylamalısınız."
                      : undefined
                  }
                >
                  <LegalLink page={agreement} onPress={leaveFor}>
                    VA Rude Üyelik Sözleşmesi
                  </LegalLink>
                  {"'ni ve "}
                  <LegalLink page={consent} onPress={leaveFor}>
                    VA Rude Açık Rıza Metinleri
                  </LegalLink>
                  {"'ni onaylıyorum."}
                </ConsentBox>
                <LegalText>
                  <LegalLink page={notice} onPress={leaveFor}>
                    VA Rude Aydınlatma Metni
                  </LegalLink>
                  {"'ne ulaşabilirsiniz."}
                </LegalText>
                <MainButtonNew testID="zv-club-member-modal-send-button" label="Gönder" onPress={send} />
              </ScrollView>
            </View>
          </View>
        </ModalWindow>
      )}
      {pageWindow}
      {codeDialog}
    </>
  );
}

/**
 * `flexGrow: 0` lets the card be only as tall as its content. Once that exceeds 90% of the height,
 * the card stops growing and the content scrolls.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.shade },
  card: { width: '95%', maxWidth: 480, maxHeight: '90%', padding: 16, borderRadius: 13, backgroundColor: colors.white },
  close: { alignSelf: 'flex-end' },
  scroll: { flexGrow: 0 },
  content: { gap: 12 },
  logo: { alignSelf: 'center', width: '60%', height: 80 },
  phone: { backgroundColor: colors.pale },
});
