/*
 * Puts the written conditions of a tour into one card: general terms, services, example hotels and
 * visa rules. The terms arrive as HTML and go through Terms, which drops a block without content,
 * while hotels and visas are built from plain fields. The titles of the conditions and the hotels
 * stand even when nothing follows them; the visa title needs at least one entry.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { Text } from '@/components/text';
import type { TourDetail } from '@/core/records/tour';

import { SectionTitle } from './section-title';

/**
 * Prefix of the test identifiers in this card, shared by the component and Terms.
 */
const id = 'tour-detail-general-conditions';

/** Services included and not included, examples of the hotels, and visas. */
export function TourGeneralConditions({ tour }: { tour: TourDetail }) {
  // The default covers a missing list, so the length check and the loop below need no guard of
  // their own.
  const { generalCondition, freeServices, paidServices, accommodations, visaTypes = [] } = tour;
  // City and hotels come from the first leg alone. Without legs the empty object leaves cityName
  // undefined and facilities empty, so the block shows no names.
  const { cityName, facilities = [] } = accommodations?.[0] ?? {};
  // Filtering before joining avoids a stray space: a hotel without a note shows just its
  // commercialName. The lists are keyed by index, which suits rows that hold no state.
  return (
    <Card style={styles.card}>
      <SectionTitle icon="onemli-notlar" testID={`${id}-title`}>
        Tur Şartları
      </SectionTitle>
      <Terms html={generalCondition} part="" />
      <Terms title="Ücrete Dahil Olan Hizmetler" html={freeServices} part="free-" />
      <Terms title="Ücrete Dahil Olmayan Hizmetler" html={paidServices} part="paid-" />

      <SectionTitle icon="tour-hotels" testID={`${id}-hotel-title`}>
        Konaklama Otelleri
      </SectionTitle>
      <Text testID={`${id}-hotel-text`} look="body" style={styles.prose}>
        Programda belirtilen oteller / odalar örnek konaklama tesisleridir. Yoğunluğa bağlı olarak konaklama
        bölgelerinde ve otellerinde aynı standartlarda olmak kaydı ile değişiklik yapılabilir.
      </Text>
      <View style={styles.terms}>
        {!!cityName && (
          <Text testID={`${id}-hotel-city-name`} look="strong">
            {cityName}
          </Text>
        )}
        {facilities.map(({ commercialName, note }, index) => (
          <Text key={index} testID={`${id}-hotel-name`} look="body">
            {[commercialName, note].filter(Boolean).join(' ')}
          </Text>
        ))}
      </View>

      {visaTypes.length > 0 && (
        <Text testID={`${id}-visa-title`} role="heading" look="heading">
          Vize Bilgisi
        </Text>
      )}
      {visaTypes.map(({ CountryName = '', VisaInfo = [] }, index) => (
        <View key={index}>
          <Text testID={`${id}-visa-text`} look="strong">{`${CountryName} Vize Bilgileri`}</Text>
          {VisaInfo.map(({ Name = '', VisaDemand, Description }, rule) => (
            <View key={rule}>
              <Text look="body">{`${Name}${VisaDemand ? ' (Zorunlu)' : ''}`}</Text>
              {!!Description && <Text look="body">{` * ${Description}`}</Text>}
            </View>
          ))}
        </View>
      ))}
    </Card>
  );
}

/**
 * The general terms come without a title because the SectionTitle above already names them.
 */
interface TermsProps {
  title?: string;
  html?: string;
  /** Part of the test identifiers. */
  part: string;
}

/**
 * The part carries its own hyphen: 'free-' gives an identifier ending in '-free-title' or
 * '-free-text', and an empty part gives '-text'.
 */
function Terms({ title, html, part }: TermsProps) {
  // Leaving early takes the title away too, so no heading stands over an empty block.
  if (!html) return null;
  // Paragraph margins are set to zero so that the line height and the gap of the block control the
  // spacing.
  return (
    <View style={styles.terms}>
      {title && (
        <Text testID={`${id}-${part}title`} role="heading" look="heading">
          {title}
        </Text>
      )}
      <HtmlView
        testID={`${id}-${part}text`}
        html={html}
        fontFamily="regular"
        fontSize={14}
        lineHeight={24}
        color={colors.ink}
        tags={{ p: { marginTop: 0, marginBottom: 0 } }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  terms: { gap: 4 },
  prose: { lineHeight: 24 },
});
