/*
 * Shows a filter form over fixed sample data, with radio rows for the period, tick boxes for the
 * start and a list of plain names. The period, the ticks and the unfolded sections share one state
 * object, which clearing replaces as a whole. Each change copies that object and swaps one field.
 * Applying just closes the screen, and the choice is lost with it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { RadioButton } from '@/components/fields/radio-button';
import { FilterFoot } from '@/components/results/filter-foot';
import { FilterOption } from '@/components/results/filter-option';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { Drawing } from '@/icons/drawing';

/**
 * The position becomes the id, so "Farketmez" has 0 and "Mart 2025" has 2. The first entry is also
 * the choice at the start, so it must remain the one that means no preference.
 */
const periods = [
  'Farketmez',
  'Ocak 2025',
  'Mart 2025',
  'Nisan 2025',
  'Mayıs 2025',
  'Haziran 2025',
  'Temmuz 2025',
  'Ağustos 2025',
].map((name, id) => ({ id, name }));

/**
 * Name and count of each choice, shown as "Ankara Çıkışlı Turlar (15)". The name is also what the
 * ticked list stores, so it must be unique here.
 */
const startPoints = { 'Ankara Çıkışlı Turlar': 15, 'İstanbul Çıkışlı Turlar': 25, 'İzmir Çıkışlı Turlar': 10 };

/**
 * Only shown, without a press of their own. A name that also occurs among the start points is
 * therefore not affected by its tick.
 */
const cultureTours = [
  'Ankara Çıkışlı Turlar',
  'Avanos Turları',
  'Bursa Çıkışlı Turlar',
  'Diğer Şehirlerden Çıkışlı Turlar',
  'Edirne Turları',
  'Erken Rezervasyon Kültür Turları',
];

/**
 * Five rows run from "Farketmez" to "Mayıs 2025"; the other three wait for a press on the button
 * below them.
 */
const FIRST_PERIODS = 5;

/** Choices at the start, and after clearing. */
const noChoice = { period: periods[0]!, ticked: [] as string[], unfolded: [] as string[] };

/**
 * Builds a new list and leaves the old one alone. That matters because the lists of noChoice serve
 * as the state at the start and again after clearing; a change in place would spoil them. Toggling
 * "a" in ["a", "b"] gives ["b"], and toggling it again gives ["b", "a"].
 */
const toggled = (list: string[], entry: string) =>
  list.includes(entry) ? list.filter((each) => each !== entry) : [...list, entry];

/** Sample choices that filter nothing. */
export function SampleTourFilterScreen() {
  const { closeByPress } = useCloseScreen();
  const [choice, setChoice] = useState(noChoice);
  // Kept apart from the choice, so clearing doesn't shorten the list of periods again.
  const [isWhole, setIsWhole] = useState(false);
  const { period, ticked, unfolded } = choice;
  // Sections are remembered by title, so two with the same title would open and close together.
  const fold = (title: string) => setChoice({ ...choice, unfolded: toggled(unfolded, title) });

  // An undefined end makes slice return the whole list of periods. The button toggles, so a second
  // press goes back to the first five.
  return (
    <Screen
      header={<Header testID="sample-filter-header" text="Filtreleme" />}
      footer={
        <FilterFoot
          testID="sample-filter"
          applyLabel="Sonucu Göster"
          onApply={() => closeByPress()}
          onClear={() => setChoice(noChoice)}
        />
      }
      contentStyle={styles.content}
    >
      <Text look="heading">Dönem</Text>
      {periods.slice(0, isWhole ? undefined : FIRST_PERIODS).map((each) => (
        <RadioButton
          key={each.id}
          item={each}
          selected={period}
          onSelected={(chosen) => setChoice({ ...choice, period: chosen })}
          testID={`sample-filter-period-${each.id}`}
        />
      ))}
      <Touchable testID="sample-filter-more" hitSlop={8} onPress={() => setIsWhole(!isWhole)}>
        <Text look="strong" color={colors.accent}>
          Daha fazla göster
        </Text>
      </Touchable>
      <Section title="Çıkış Noktası" unfolded={unfolded} onPress={fold}>
        {Object.entries(startPoints).map(([name, count], index) => (
          <FilterOption
            key={name}
            label={`${name} (${count})`}
            isChecked={ticked.includes(name)}
            onPress={() => setChoice({ ...choice, ticked: toggled(ticked, name) })}
            testID={`sample-filter-start-${index}`}
          />
        ))}
      </Section>
      <Section title="Kültür Turları" unfolded={unfolded} onPress={fold}>
        {cultureTours.map((name) => (
          <Text key={name} look="body" style={styles.link}>
            {name}
          </Text>
        ))}
      </Section>
    </Screen>
  );
}

/**
 * Unfolded holds the titles of all open sections, not only this one, so each section looks itself
 * up.
 */
interface SectionProps {
  title: string;
  unfolded: string[];
  onPress: (title: string) => void;
  children: ReactNode;
}

/**
 * Title that can be pressed, with its content below while open. Folding removes the children from
 * the tree, but ticks survive since they live in the screen's state.
 */
function Section({ title, unfolded, onPress, children }: SectionProps) {
  const isOpen = unfolded.includes(title);
  return (
    <>
      <Touchable
        testID={`sample-filter-section-${title}`}
        aria-expanded={isOpen}
        onPress={() => onPress(title)}
        style={styles.title}
      >
        <Text look="heading">{title}</Text>
        <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={20} color={colors.accent} />
      </Touchable>
      {isOpen && children}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  link: { textDecorationLine: 'underline' },
});
