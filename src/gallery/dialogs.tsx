import { useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ZvClubMemberModal } from '@/components/club/zv-club-member-modal';
import { colors } from '@/components/colors';
import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { PopoverComp } from '@/components/dialogs/popover-comp';
import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { WarningModal } from '@/components/dialogs/warning-modal';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { LinearGradientBackground } from '@/components/linear-background';
import { MainButtonNew } from '@/components/main-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';

import type { Examples } from './example';

type Draw = (isOpen: boolean, setIsOpen: (isOpen: boolean) => void, note: (text: string) => void) => ReactNode;

/** Button that opens something, and the last event it reported. */
function Opener({ testID, draw }: { testID: string; draw: Draw }) {
  const [isOpen, setIsOpen] = useState(false);
  const [notes, setNotes] = useState<string[]>([]);
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <MainButtonNew label="Aç" testID={testID} onPress={() => setIsOpen(true)} />
      <Text testID={`${testID}-notes`}>{notes.join(', ')}</Text>
      {draw(isOpen, setIsOpen, (text) => setNotes((held) => [...held, text]))}
    </View>
  );
}

function SheetWithForm({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const [text, setText] = useState('');
  return (
    <BottomSheet label="Kampanya koşulları" visible={isOpen} onDismiss={close}>
      <View testID="sheet-content" style={{ padding: 20 }}>
        <Text>Kampanya koşulları</Text>
        <CustomTextInput value={text} onChangeText={setText} placeholder="Adres" testID="sheet-field" />
        <MainButtonNew label="Kaydet" testID="sheet-save" onPress={close} />
      </View>
    </BottomSheet>
  );
}

const lines = Array.from({ length: 40 }, (_, index) => (
  <Text key={index} color={colors.white}>{`${index + 1}. koşul`}</Text>
));
const hint = (text: string) => (
  <Text color={colors.white} style={{ padding: 10 }}>
    {text}
  </Text>
);

function PopoversInCard() {
  const [presses, setPresses] = useState(0);
  return (
    <Touchable
      testID="card"
      accessibilityRole="link"
      onPress={() => setPresses(presses + 1)}
      style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 12, backgroundColor: '#f6f5f8' }}
    >
      <PopoverComp testID="popover-left" froms={<Text>Sol</Text>} content={hint('Solda duran kısa açıklama')} />
      <Text testID="card-presses">{presses}</Text>
      <PopoverComp testID="popover-long" froms={<Text>Uzun</Text>} content={<View>{lines}</View>} />
      <PopoverComp
        testID="popover-right"
        placement="top"
        backgroundColor="#394A5C"
        opacity={1}
        froms={<Text>Sağ</Text>}
        content={hint('Girişten 3 gün öncesine kadar iptal ederseniz ödediğiniz tutarın tamamı iade edilir.')}
      />
    </Touchable>
  );
}

function CodeConfirmation() {
  const [notes, setNotes] = useState<string[]>([]);
  const note = (text: string) => setNotes((held) => [...held, text]);
  const { confirm, codeDialog } = useCodeConfirmation();
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <MainButtonNew
        label="Aç"
        testID="open-otp"
        onPress={() => confirm({ phone: '+905551234567', onConfirmed: note, onLeft: () => note('exit') })}
      />
      <Text testID="open-otp-notes">{notes.join(', ')}</Text>
      {codeDialog}
    </View>
  );
}

function Joining() {
  const [isOpen, setIsOpen] = useState(false);
  const user = { ...selectUser(store.getState()), phoneNumber: '+905551234567' };
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <MainButtonNew label="Aç" testID="open-join" onPress={() => setIsOpen(true)} />
      <ZvClubMemberModal modalVisible={isOpen} setModalVisible={setIsOpen} user={user} />
    </View>
  );
}

export const examples: Examples = {
  BottomSheet: () => (
    <Opener
      testID="open-sheet"
      draw={(isOpen, setIsOpen, note) => (
        <SheetWithForm
          isOpen={isOpen}
          close={() => {
            note('closed');
            setIsOpen(false);
          }}
        />
      )}
    />
  ),
  'BottomSheet, coloured and long': () => (
    <Opener
      testID="open-long-sheet"
      draw={(isOpen, setIsOpen) => (
        <BottomSheet
          label="Koşullar"
          visible={isOpen}
          onDismiss={() => setIsOpen(false)}
          renderBackground={() => <LinearGradientBackground fromColor="#782a8f" toColor="#8573c8" />}
        >
          <ScrollView contentContainerStyle={{ padding: 20 }}>{lines}</ScrollView>
        </BottomSheet>
      )}
    />
  ),
  WarningModal: () => (
    <Opener
      testID="open-warning"
      draw={(isOpen, setIsOpen, note) => (
        <WarningModal
          visible={isOpen}
          setVisible={() => setIsOpen(false)}
          text="VA Rude üyeliğinizi sonlandırmak istediğinize emin misiniz?"
          onConfirm={() => note('confirmed')}
        />
      )}
    />
  ),
  'PopoverComp in a card that can be pressed': PopoversInCard,
  'useCodeConfirmation, 123456 is right': CodeConfirmation,
  ZvClubMemberModal: Joining,
};
