/*
 * Draws one campaign with its icon, title and text, where a long text starts folded. foldedText
 * supplies the cut text and tells whether a link to unfold it is needed. Each row holds its own
 * open state, so unfolding one leaves the others as they are.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { UnfoldLink } from '@/components/unfold-link';
import type { CategoryCampaign } from '@/core/records/campaign';

import { foldedText } from '../logic/campaign-texts';

interface CategoryCampaignRowProps {
  campaign: CategoryCampaign;
  /**
   * A list with a single campaign needs both isFirst and isLast, or its frame stays open or square
   * at one end.
   */
  isFirst: boolean;
  isLast: boolean;
  testID: string;
}

/** Row of a campaign. The rows share one frame. */
export function CategoryCampaignRow({ campaign, isFirst, isLast, testID }: CategoryCampaignRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { icon, title, content } = campaign;
  // Content of 401 characters is long and gets the link; with 400 it is shown whole. Missing
  // content gives an empty short text, and the text element is left out.
  const { isLong, short } = foldedText(content);
  return (
    <View testID={testID} style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
      {!!icon && <Picture source={icon} contentFit="contain" contentPosition="left" style={styles.icon} />}
      <Text look="price">{title}</Text>
      {short !== '' && (
        <Text look="body" style={styles.text}>
          {isOpen ? content : short}
        </Text>
      )}
      {isLong && (
        <UnfoldLink
          testID={`${testID}-toggle`}
          isOpen={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          icon={isOpen ? 'angle-up' : 'angle-down'}
        />
      )}
    </View>
  );
}

const radius = 13;

/**
 * Rows have no top border, because the bottom border of the row above already divides them. Only
 * the first row draws its own.
 */
const styles = StyleSheet.create({
  row: { gap: 10, padding: 16, borderWidth: 1, borderTopWidth: 0, borderColor: colors.line },
  first: { borderTopWidth: 1, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  last: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  icon: { width: 120, height: 60 },
  text: { lineHeight: 22 },
});
