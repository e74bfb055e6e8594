import { render, screen } from '@testing-library/react-native';

import { press } from '@/testing/render-screen';

import { CustomerComments } from './customer-comments';

const commentList = [100, 101].map((length) => ({ commentText: 'a'.repeat(length), customerName: 'Elif A.' }));

test('only a long comment is folded, and unfolds', async () => {
  render(<CustomerComments comments={{ isPublic: true, commentList }} onShowAll={() => {}} />);
  const [short, long] = commentList.map(({ commentText }) => screen.getByText(commentText));
  expect(short).not.toHaveProp('numberOfLines');
  expect(long).toHaveProp('numberOfLines', 2);
  expect(screen.queryByTestId('customer-comment-item-0-toggle')).toBeNull();

  await press('customer-comment-item-1-toggle');
  expect(long).not.toHaveProp('numberOfLines');
  expect(screen.getByTestId('customer-comment-item-1-toggle')).toHaveTextContent('daha az göster');
});

test('leads to the guests’ own comments while it lists the editors’', async () => {
  const onShowAll = jest.fn();
  const cmsComments = [{ comment: 'Harika', point: 9 }];
  render(
    <CustomerComments comments={{ isPublic: true, commentList }} cmsComments={cmsComments} onShowAll={onShowAll} />,
  );
  expect(screen.getAllByTestId(/^customer-comment-item-\d$/)).toHaveLength(1);
  await press('customer-comments-more-button');
  expect(onShowAll).toHaveBeenCalledWith(
    commentList.map(({ commentText }) => ({ comment: commentText, user: 'Elif A.', date: '', rate: 8 })),
  );
});

test('a page without any figures says so, and has nothing more to show', () => {
  render(<CustomerComments comments={{ isPublic: false, commentList }} onShowAll={() => {}} />);
  expect(screen.getByTestId('customer-comments-rating-score')).toHaveTextContent('- /10');
  expect(screen.getByTestId('customer-comments-confirmed-count')).toHaveTextContent('0 Onaylı Misafir Yorumu');
  expect(screen.queryByTestId('customer-comments-more-button')).toBeNull();
});
