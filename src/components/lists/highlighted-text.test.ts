import { splitText } from './highlighted-text';

const rule = (...keywords: string[]) => ({ keywords, style: {} });

test.each([
  ['Antalya', [rule('ant')], ['Ant', 'alya']],
  ['Alanya', [rule('a')], ['A', 'l', 'a', 'ny', 'a']],
  ['Bodrum', [rule(' "bodrum" ')], ['Bodrum']],
  ['İstanbul', [rule('i')], ['İstanbul']],
  ['Şile', [rule('ş')], ['Ş', 'ile']],
  ['Side', [rule('  ')], ['Side']],
  ['Side', [], ['Side']],
  ['', [rule('a')], []],
  ['Antalya', [rule('an'), rule('ant')], ['An', 'talya']],
  ['Antalya', [rule('ant'), rule('an')], ['Ant', 'alya']],
])('%s with %j', (text, highlights, pieces) => {
  expect(splitText({ text, highlights })).toEqual(pieces);
});

test('case may count', () => {
  expect(splitText({ text: 'Alanya', highlights: [rule('a')], caseSensitive: true })).toEqual(['Al', 'a', 'ny', 'a']);
});
