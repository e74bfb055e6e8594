import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { MainButton } from '@/components/main-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

interface NoticePageProps {
  headline: string;
  /** Leads on from the first screen of a tab, which has nothing to go back to. */
  button: { label: string; onPress: () => void; testID: string };
  testID: string;
}

/** Page with a text and a button. */
export function NoticePage({ headline, button, testID }: NoticePageProps) {
  const navigation = useNavigation();
  const isTabRoot = navigation.getState()?.index === 0 && navigation.getParent()?.getState()?.type === 'tab';
  return (
    <Screen
      testID={`${testID}-screen`}
      header={<NavigationBar backButton={!isTabRoot} testID={testID} />}
      contentStyle={styles.content}
    >
      <Text look="heading" style={styles.headline}>
        {headline}
      </Text>
      {isTabRoot && <MainButton {...button} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  headline: { textAlign: 'center' },
});
