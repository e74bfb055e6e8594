/*
 * Draws a tour's programme as a card: a title, a note that dates may change it, and then one block
 * per day. Each day is a record with optional fields, and a field without content leaves out its
 * heading too, so no empty headings appear. Description, extra tours and the fallback text are
 * rendered as HTML through Prose, while route, sights and meals are plain text.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { Text } from '@/components/text';
import type { TourDetail, TourProgramDay } from '@/core/records/tour';

import { SectionTitle } from './section-title';

/**
 * Gives the HTML passages of the card one look. Paragraphs lose their top margin, so that the gap
 * of the surrounding view alone sets the distance above the first one.
 */
const Prose = ({ html }: { html?: string }) => (
  <HtmlView
    html={html}
    fontFamily="regular"
    fontSize={15}
    lineHeight={27}
    color={colors.ink}
    tags={{ p: { marginTop: 0, marginBottom: 8 }, b: { fontFamily: 'semibold' } }}
  />
);

/** The tour day by day; for a tour without a list of days, the text of its first leg. */
export function TourProgramComp({ tour: { programs, accommodations } }: { tour: TourDetail }) {
  // The fallback depends on the list being absent: an empty array is truthy and draws no days. In
  // the map, the counted DayBegin stands before the spread, so a day's own number wins; the third
  // day without one becomes 3, and the heading reads "3. Gün".
  return (
    <Card style={styles.card}>
      <SectionTitle icon="tur-programi" testID="tour-detail-program-title">
        Tur Programı
      </SectionTitle>
      <Text testID="tour-detail-program-sub-text" look="note" color={colors.error}>
        Tur Programı seçilen tarihe göre değişiklik gösterebilmektedir.
      </Text>
      {programs ? (
        programs.map((day, index) => <ProgramDay key={index} day={{ DayBegin: index + 1, ...day }} />)
      ) : (
        <Prose html={accommodations?.[0]?.routeProgram} />
      )}
    </Card>
  );
}

function ProgramDay({ day }: { day: TourProgramDay }) {
  const { DayBegin, Header, Directions, Visits, Description, ExtraTours, Breakfast, Lunch, Dinner } = day;
  // The keys double as the labels on screen and as React keys, and their order here is the order
  // of the rows. Meals without text are dropped first, so that the length check below can also
  // leave out the heading. With only Lunch filled, one row "Öğle Yemeği" remains.
  const meals = Object.entries({ Kahvaltı: Breakfast, 'Öğle Yemeği': Lunch, 'Akşam Yemeği': Dinner }).filter(
    ([, text]) => text,
  );
  return (
    <View style={styles.day}>
      <Text testID="tour-detail-program-title" look="heading" color={colors.accent}>
        {`${DayBegin}. Gün`}
      </Text>
      {!!Header && (
        <Text testID="tour-detail-program-header" look="strong">
          {Header}
        </Text>
      )}
      <Part title="Tur Güzergahı" text={Directions?.[0]} />
      <Part title="Gezilecek Yerler" text={Visits?.[0]} />
      {!!Description && <Prose html={Description} />}
      {!!ExtraTours && (
        <>
          <Text look="row">Ekstra Turlar</Text>
          <Prose html={ExtraTours} />
        </>
      )}
      {meals.length > 0 && (
        <>
          <Text look="row">Yeme & İçme Bilgileri</Text>
          {meals.map(([meal, text]) => (
            <View key={meal} style={styles.meal}>
              <Text look="caption" style={styles.mealName}>
                {meal}
              </Text>
              <Text look="note" style={styles.words}>
                {text}
              </Text>
            </View>
          ))}
        </>
      )}
    </View>
  );
}

function Part({ title, text }: { title: string; text?: string }) {
  // Callers pass the first entry of a list that may be absent or empty; both cases arrive as
  // undefined and draw nothing.
  if (!text) return null;
  return (
    <View>
      <Text look="row">{title}</Text>
      <Text look="body">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  day: { gap: 8, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.cardLine },
  meal: { flexDirection: 'row', gap: 8 },
  mealName: { width: 100 },
  words: { flex: 1 },
});
