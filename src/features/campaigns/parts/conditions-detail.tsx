/*
 * Lays out the conditions of one campaign from top to bottom: picture, title, two HTML texts and
 * an action button. Picture, title and button are left out when their data is missing or empty.
 * The button's address goes to the parent, which decides how to open it.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { MainButtonNew } from '@/components/main-button';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import type { CampaignConditionsDetail } from '@/core/records/campaign';

import { conditionsPicture } from '../logic/campaigns';

interface ConditionsDetailProps {
  detail: CampaignConditionsDetail;
  /**
   * Called only with a non-empty address, since the button is not drawn without one.
   */
  onButton: (address: string) => void;
}

/**
 * Kept outside the component so that both HTML texts get the same object on every render.
 */
const tags = { b: { fontFamily: 'bold', fontSize: 16, lineHeight: 22 } } as const;

export function ConditionsDetail({ detail, onButton }: ConditionsDetailProps) {
  const { cardTitle, sortDesc, description, buttonText, buttonUrl } = detail;
  // Either a full address or a path completed with the campaigns' base address; it stays empty
  // when the detail has no image.
  const picture = conditionsPicture(detail);
  return (
    <View testID="campaign-conditions-detail" style={styles.detail}>
      {!!picture && <Picture source={picture} contentFit="cover" style={styles.picture} />}
      {!!cardTitle && (
        <Text role="heading" fontFamily="bold" fontSize={18}>
          {cardTitle}
        </Text>
      )}
      <HtmlView html={sortDesc} fontFamily="regular" fontSize={12} tags={tags} />
      <HtmlView html={description} fontFamily="regular" fontSize={12} tags={tags} />
      {!!buttonText && !!buttonUrl && (
        <MainButtonNew
          testID="campaign-conditions-button"
          label={buttonText}
          color={colors.selected}
          onPress={() => onButton(buttonUrl)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  detail: { gap: 16 },
  picture: { height: 160, borderRadius: 12, backgroundColor: colors.picture },
});
