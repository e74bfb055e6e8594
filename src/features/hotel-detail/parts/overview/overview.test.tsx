/*
 * Renders Overview with page data passed through readAnswer and checks which of its blocks appear.
 * The table covers the score block; the last test covers how notes are split between the feature
 * list and the highlights.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { readAnswer } from '@/core/helpers/read-answer';

import { Overview } from './overview';

/**
 * The scroll callback is given in each case, so a missing link can only come from the comment
 * count or a hidden score block.
 */
const show = (page: object) =>
  render(<Overview otelInfo={readAnswer('/hotel/hotel-page', page)} onScrollClick={() => {}} />);
/**
 * The query returns null when the title is absent, which the optional chaining below turns into
 * the expected undefined.
 */
const title = () => screen.queryByTestId('hotel-detail-user-comments-title');

// After the name and the page come the heading, whether the score is printed and whether the link
// to all comments exists.
test.each<[string, object, string | undefined, boolean, boolean]>([
  [
    'score and reviews',
    { hotel: { showScore: true, score: 9 }, comments: { commentCount: 4 } },
    'Kullanıcı Yorumları',
    true,
    true,
  ],
  ['a score alone', { hotel: { showScore: true, score: '9,2' } }, 'Otel Puanı', true, false],
  ['a score that is no number', { hotel: { showScore: true, score: 'yok' } }, 'Otel Puanı', false, false],
  ['a hotel without score', { hotel: { score: 9 }, comments: { commentCount: 4 } }, undefined, false, false],
])('%s', (_, page, heading, hasScore, hasReviews) => {
  show(page);
  expect(title()?.props.children).toBe(heading);
  expect(!!screen.queryByTestId('hotel-detail-score-value')).toBe(hasScore);
  expect(!!screen.queryByTestId('hotel-detail-all-comments')).toBe(hasReviews);
});

test('notes are features or highlights by their type', () => {
  const note = (NoteType: string, Title: string, Note = Title) => ({ NoteType, Title, Note, Active: false });
  show({
    notes: [
      note('1', 'Gizli'),
      note('2', 'Aquapark'),
      note('3', 'Vurgu', 'Yeni açıldı.'),
      note('7', 'Masaj'),
      note('2', 'Spa'),
      note('3', '', 'Kumlu plaj.'),
      note('2', 'Sauna'),
    ],
  });
  // The digit limits the match to the rows themselves. Types 2, 7, 2 and 2 make four features:
  // three while folded, four after the press.
  const features = () => screen.getAllByTestId(/^hotel-detail-feature-\d/).length;
  expect(features()).toBe(3);
  fireEvent.press(screen.getByTestId('hotel-detail-features-toggle'));
  expect(features()).toBe(4);
  expect(screen.getByTestId('hotel-detail-highlights')).toHaveTextContent('Yeni açıldı. Kumlu plaj.');
});
