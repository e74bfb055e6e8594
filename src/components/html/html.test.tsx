import { fireEvent, render, screen } from '@testing-library/react-native';

import { settings } from '@/core/settings';
import { links } from '@/platform/links';

import { toBlocks, type Block, type Marks } from './html-blocks';
import { cutHtml, extractInnerText } from './html-texts';
import { HtmlView } from './html-view';
import { parseHtml } from './parse-html';
import { columnWidths, tableGrid } from './table-grid';

const signs: [keyof Marks, string][] = [
  ['bold', '*'],
  ['italic', '/'],
  ['underlined', '_'],
  ['struck', '~'],
];

/** What is drawn, in one line: "p: Merhaba *dünya*" is a paragraph with a bold word. */
const written = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'list')
        return block.entries.map(({ marker, content }) => `${marker} {${written(content)}}`).join(' ');
      if (block.kind === 'table')
        return block.rows.map((row) => `[${row.map(({ content }) => written(content)).join(' ; ')}]`).join('');
      if (block.kind !== 'text') return block.kind;
      const runs = block.runs.map(({ text, marks }) => {
        const around = signs.map(([mark, sign]) => (marks[mark] ? sign : '')).join('');
        return around + text.replace(/\n/g, '↵') + around + (marks.address ? `(${marks.address})` : '');
      });
      return (block.tag && `${block.tag}: `) + runs.join('');
    })
    .join(' | ');

const read = (html: string, leftOut?: string[]) => written(toBlocks(parseHtml(html), leftOut));

test.each([
  ['a plain text', 'Fiyatlar 3 < 5 ve 7 > 2, AT&T', 'Fiyatlar 3 < 5 ve 7 > 2, AT&T'],
  [
    'white space',
    '<p>\n  Deniz\n\t manzaralı  <b> oda </b> , 2 kişi\n</p>\n<p>  </p>',
    'p: Deniz manzaralı *oda *, 2 kişi',
  ],
  [
    'marks',
    '<strong>a</strong><em>b</em><u>c</u><del>d</del><span style="font-weight: 700">e</span>',
    '*a*/b/_c_~d~*e*',
  ],
  ['line breaks', 'Unvan: A<br/>\nVergi No: 1<br><br>Kurul<br>', 'Unvan: A↵Vergi No: 1↵↵Kurul'],
  ['an empty line', '<div>a</div><div><br></div><div>b</div>', 'a | \u00a0 | b'],
  ['headings and blocks', '<h3>Otel</h3>bir<div>iki<p>üç</div>dört', 'h3: Otel | bir | iki | p: üç | dört'],
  [
    'entities',
    'Ã&ccedil;&#305;k b&uuml;fe &amp;lt; 25&nbsp;m&sup2; &#146;24 &#x1F600; &bilinmez;',
    'Ãçık büfe &lt; 25\u00a0m² ’24 😀 &bilinmez;',
  ],
  ['impossible signs', '&#0;&#xD800;&#99999999999;', '\ufffd\ufffd\ufffd'],
  ['lists', '<ul><li>Bir<li><b>İki</b><ul><li>Üç</ul></ul>', '• {Bir} • {*İki* | • {Üç}}'],
  ['a numbered list that goes on', '<ol start="4"><li><p>Dört</p></li> <li>Beş</li></ol>', '4. {p: Dört} 5. {Beş}'],
  [
    'a list between numbered entries',
    '<ol><li>Bir</li><ul><li>a</li></ul><li>İki</li></ol>',
    '1. {Bir}  {• {a}} 2. {İki}',
  ],
  [
    'blanks that hold all words together',
    'Havuz,&nbsp;plaj&nbsp;ve&nbsp;bar: 1.250&nbsp;TL',
    'Havuz, plaj ve bar: 1.250\u00a0TL',
  ],
  ['tables', '<table><tr><th>Yaş<th>Ücret<tr><td>0-6<td>Yok</table>', '[*Yaş* ; *Ücret*][0-6 ; Yok]'],
  ['a table around a page', '<table><tbody><tr><td><p>a</p><p>b</p></td></tr></tbody></table>', 'p: a | p: b'],
  [
    'scripts, styles and comments',
    'a<script>if (1<2) "</p>"</script><style>p{}</style><!-- <b>x</b> --><?xml?><![if !x]>b',
    'ab',
  ],
  ['hidden elements', 'a<span style="display:none">gizli</span>b', 'ab'],
  ['an open tag', '<p>Havuz <b>açık<p>Plaj', 'p: Havuz *açık* | p: Plaj'],
  ['tags that close in the wrong order', '<b>a<i>b</b>c</i></div>d', '*a**/b*/cd'],
  ['a source cut within a tag', '<p>Havuz <b>açık</b> <a href="https://a.b/c', 'p: Havuz *açık*'],
  ['a source cut within a comment', 'Havuz<!-- notlar', 'Havuz'],
  ['a quote that never closes', '<a href="https://a.b>Koşullar</a> geçerli', 'Koşullar geçerli'],
  ['elements of an office program', '<o:p>a</o:p><font color="red">b</font><u1:p/>c', 'abc'],
  [
    'web links',
    '<a href="https://a.b/?x=1&amp;y=2">a</a><a href=//c.d/>e</a>',
    'a(https://a.b/?x=1&y=2)e(https://c.d/)',
  ],
  [
    'links that are none',
    ['javascript:alert(1)', ' JaVaScRiPt:x', 'tel:0850', 'mailto:a@b.c', 'a@b.c', '#kosullar', '']
      .map((address) => `<a href="${address}">a</a>`)
      .join(''),
    'aaaaaaa',
  ],
  [
    'links within the web site',
    '<a href="/kosullar">a</a><a href="kemer-otelleri?a=1:2">b</a><a href="www.a.b">c</a>',
    `a(${settings.RUVUR_BACKREF}/kosullar)b(${settings.RUVUR_BACKREF}/kemer-otelleri?a=1:2)c(https://www.a.b)`,
  ],
  [
    'pictures',
    '<img src="https://a.b/c.png"><img src="javascript:x"><img src="data:image/png;base64,AA"><img src="/images/x.jpg">',
    'picture | picture | picture',
  ],
])('reads %s', (_, html, expected) => {
  expect(read(html)).toBe(expected);
});

test('leaves out elements with their text when it is told to', () => {
  expect(read('<p>a<font>b <b>c</b></font><o:p>d</o:p>e</p>', ['font', 'o:p'])).toBe('p: ae');
});

test('neither ten thousand elements within each other nor as many loose ends stop it', () => {
  expect(read('<div><b>'.repeat(10_000) + 'Dip')).toBe('*Dip*');
  expect(read('<a "'.repeat(10_000))).toBe('');
  expect(read('</p>'.repeat(10_000) + 'Son')).toBe('Son');
});

const tableOf = (html: string) => {
  const [table] = toBlocks(parseHtml(`<table>${html}</table>`));
  return tableGrid(table?.kind === 'table' ? table.rows : []);
};

test('cells over several columns and rows keep the columns in line', () => {
  const { columnCount, rows } = tableOf('<tr><td rowspan="2">a<td colspan="2">b<tr><td>c<td>d<tr><td colspan="3">e');
  expect(columnCount).toBe(3);
  expect(rows.map((row) => row.map(({ column, columns }) => [column, columns]))).toEqual([
    [
      [0, 1],
      [1, 2],
    ],
    [
      [0, 1],
      [1, 1],
      [2, 1],
    ],
    [[0, 3]],
  ]);
});

test('a table fills its room, and is wider only where its words need it', () => {
  const widthsOf = (html: string, room: number) => columnWidths(tableOf(html), room, 10, 0);
  const total = (widths: number[]) => Math.round(widths.reduce((sum, width) => sum + width, 0));

  expect(widthsOf('<tr><td colspan="9">Yaş<tr><td>a<td>bbb', 400)).toEqual([100, 300, 0, 0, 0, 0, 0, 0, 0]);
  const [days, text] = widthsOf(`<tr><td>30<td>${'gün kala iptal '.repeat(20)}`, 300);
  expect(days).toBeGreaterThanOrEqual(20);
  expect(total([days!, text!])).toBe(300);
  expect(total(widthsOf(`<tr>${'<td>Konaklama'.repeat(6)}`, 300))).toBe(540);
});

test.each([3, 5])('%i pictures fit side by side', (count) => {
  const widths = columnWidths(tableOf(`<tr>${'<td><img src="https://a.b/c.png">'.repeat(count)}`), 240, 10, 0);
  expect(widths).toEqual(Array(count).fill(240 / count));
});

test('a column that holds only pictures or a table of its own has room for them', () => {
  const widthsOf = (cell: string) =>
    columnWidths(tableOf(`<tr><td>${'gün kala iptal '.repeat(20)}<td>${cell}`), 300, 10, 0);
  expect(widthsOf('<img src="https://a.b/c.png">')[1]).toBeGreaterThanOrEqual(100);
  expect(widthsOf('<table><tr><td>0-6 yaş<td>Ücretsiz</table>')[1]).toBeGreaterThanOrEqual(80);
});

test.each([
  ['<p>Havuz</p>', 12, '<p>Havuz</p>'],
  ['<p>Havuz</p> ve plaj', 8, '<p>Havuz...'],
  ['<p>Havuz <strong>açık</strong>', 13, '<p>Havuz ...'],
  ['&Ouml;zel b&uuml;fe', 15, '&Ouml;zel b...'],
  ['Bar & Grill, 3 < 5 yaş', 17, 'Bar & Grill, 3 < ...'],
])('cuts %s after %i characters, and leaves no half tag or entity', (html, length, expected) => {
  expect(cutHtml(html, length)).toBe(expected);
});

test.each([
  [undefined, ''],
  ['Yaz Fırsatları', 'Yaz Fırsatları'],
  ['<p> <b> Yaz </b> Fırsatları</p>', 'Yaz'],
  ['Yaz <b>Fırsatları</b>', 'Fırsatları'],
  ['<p> </p>', undefined],
  ['<br>', '<br>'],
])('the inner text of %s is %s', (html, expected) => {
  expect(extractInnerText(html)).toBe(expected);
});

test('a pressed link goes to who asked for it, or else out of the app', () => {
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue();
  const onLinkPress = jest.fn();
  const html = '<p>Ayrıntılar <a href="https://a.b/kosullar">burada</a>.</p>';
  const press = () => fireEvent.press(screen.getByText('burada'), { preventDefault: () => {} });

  render(<HtmlView html={html} onLinkPress={onLinkPress} />);
  press();
  expect(onLinkPress).toHaveBeenCalledWith('https://a.b/kosullar');
  expect(openAddress).not.toHaveBeenCalled();

  screen.rerender(<HtmlView html={html} />);
  press();
  expect(openAddress).toHaveBeenCalledWith('https://a.b/kosullar');
});

test('bold words take the bold face, and colours only where they can be read', () => {
  const html = '<p>Son <b style="color: #ff9c00 !important">3 oda</b></p>';
  const style = () => screen.getByText('3 oda').props.style.flat(3);
  const look = () => Object.assign({}, ...style().filter(Boolean));

  render(<HtmlView html={html} color="#fff" fontSize={12} />);
  expect(look()).toMatchObject({ fontFamily: 'Poppins-Bold', fontSize: 12, color: '#fff' });
  screen.rerender(<HtmlView html={html} hasOwnColors tags={{ b: { fontFamily: 'semibold' } }} />);
  expect(look()).toMatchObject({ fontFamily: 'Poppins-SemiBold', color: '#ff9c00' });
});
