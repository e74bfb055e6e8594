/*
 * Checks that block ends and line breaks become spaces, while inline tags leave none.
 */
import { heroSubtitle, withoutTags } from './hero';

test('words of two lines stay apart when their tags go', () => {
  expect(withoutTags('<p>Yaz<br/>Fırsat<b>ları</b></p>')).toBe('Yaz Fırsatları ');
  expect(heroSubtitle('<ul><li>Deniz</li><li>Kum</li></ul>')).toBe('Deniz Kum ');
});
