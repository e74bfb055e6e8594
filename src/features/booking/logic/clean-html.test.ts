import { cleanHtml } from './clean-html';

test.each([
  ['a style that insists', '<p style="color: red !important">a !important</p>', '<p style="color: red">a</p>'],
  ['a font', '<font color="#ff9c00">a</font>', '<strong color="#ff9c00">a</strong>'],
  ['an empty paragraph', 'a<p><br></p>b', 'ab'],
  ['an empty orange line', '<div><span style="font-weight: 700;"><font color="#ff9c00"><br></font></span></div>', ''],
  ['a bold span', '<span style="font-weight: 700;">a</span>', '<strong>a</span>'],
])('%s', (_, html, cleaned) => {
  expect(cleanHtml(html)).toBe(cleaned);
});
