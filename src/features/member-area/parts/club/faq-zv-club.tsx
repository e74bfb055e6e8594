/*
 * Lists questions in a bordered box and unfolds the answer right below the question that was
 * pressed. The questions come from the parent, and the component itself remembers nothing but the
 * id of the open one. Each row compares its own id with that one to decide whether its answer is
 * drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import type { ClubQuestion } from '../../logic/club-questions';

/** One answer is open at a time. */
export function FaqZvClub({ questions }: { questions: ClubQuestion[] }) {
  // Undefined means that no answer is open, which is also how the list starts. One id instead of a
  // flag per row is what folds the former answer when another question is pressed.
  const [openId, setOpenId] = useState<number>();
  return (
    <View style={styles.section}>
      <Text role="heading" look="title" style={styles.heading}>
        Sıkça Sorulan Sorular
      </Text>
      <View style={styles.list}>
        {questions.map(({ id, title, content }, index) => {
          // With openId 3, a press on question 3 stores undefined and folds it; a press on
          // question 5 stores 5, so 3 closes and 5 opens in the same render. Questions that shared
          // an id would open together.
          const isOpen = id === openId;
          return (
            <View key={id} style={index > 0 && styles.after}>
              <Touchable
                testID={`club-question-${id}`}
                aria-expanded={isOpen}
                onPress={() => setOpenId(isOpen ? undefined : id)}
                style={styles.question}
              >
                <Text look="row" style={styles.title}>
                  {title}
                </Text>
                <Drawing name="DownArrowIcon" width={14} color={colors.ink} />
              </Touchable>
              {isOpen && (
                <Text testID={`club-answer-${id}`} look="prose" style={styles.answer}>
                  {content}
                </Text>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  heading: { textAlign: 'center' },
  list: { borderWidth: 1, borderColor: colors.cardLine, borderRadius: 12, backgroundColor: colors.white },
  after: { borderTopWidth: 1, borderTopColor: colors.separator },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, padding: 14 },
  title: { flex: 1 },
  answer: { paddingHorizontal: 14, paddingBottom: 16, lineHeight: 21 },
});
