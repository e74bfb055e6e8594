/*
 * Checks that the ids run from 1 to 37 without a gap and that answers 20 and 21 carry the limits
 * passed in.
 */
import { getAccordionData } from './club-questions';

test('two answers tell the limits, as Turkish readers write numbers', () => {
  const questions = getAccordionData(2500, 25_000, 12.5, 1500.5, 20_000);
  expect(questions.map(({ id }) => id)).toEqual(Array.from({ length: 37 }, (_, index) => index + 1));
  const [earning, spending] = [20, 21].map((number) => questions.find(({ id }) => id === number)!.content);
  expect(earning).toMatch(/1\.500,5 ZV Puan.* 20\.000 ZV Puan/);
  expect(spending).toMatch(/2\.500 TL.* 25\.000 ZV Puan.* %12\.5 /);
});
