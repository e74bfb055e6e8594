/*
 * Answers a voucher's address with a PDF assembled as text. findVoucher takes the id from the
 * path, finds the booking in the member's state and hands its lines to writePdf, which places them
 * on the page and adds the table of object offsets. Another path gives undefined, an unknown
 * booking or one without a voucher 404.
 */
import { withPlainLetters } from '@/core/helpers/text';
import { state } from '../member/state';
import { hasVoucher, toDetail } from '../member/trips';
import type { Reply } from '../reply';

/** PDF of one A4 page with lines of text. Its fonts are the viewer's own, which have no Turkish letters. */
function writePdf(lines: string[]): Buffer {
  const words = lines.map((line, index) => {
    // Parentheses enclose a PDF string, so those in the text get a backslash, as does a backslash
    // itself.
    const text = withPlainLetters(line).replace(/[\\()]/g, '\\$&');
    return `BT /F1 ${index ? 13 : 24} Tf 56 ${760 - index * 30} Td (${text}) Tj ET`;
  });
  const content = words.join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ].map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`);

  const head = '%PDF-1.4\n';
  // Offsets count from the start of the file: the header has 9 characters, so the first object
  // begins at 9.
  let end = head.length;
  const entries = objects.map((object) => {
    const offset = end;
    end += object.length;
    // Each entry has to take 20 bytes, hence the padding and the space before the line break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Counts the free entry 0 too, so five objects give 6.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${entries.join('')}`;
  const tail = `${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`;
  // One byte for each character keeps the offsets and the stream's length true.
  return Buffer.from(head + objects.join('') + tail, 'latin1');
}

/** Voucher of a confirmed booking. */
export function findVoucher(pathname: string): Reply | undefined {
  const id = /^\/vouchers\/([\w-]+)\.pdf$/.exec(pathname)?.[1];
  if (!id) return undefined;
  const booking = state.bookings.find(({ bookingId }) => bookingId === id);
  if (!booking || !hasVoucher(booking)) return { status: 404 };
  const { productName = '', productArea = '', startDate = '', endDate = '', customers = [] } = toDetail(booking);
  const body = writePdf([
    'Zentravoya',
    `Rezervasyon No: ${booking.number}`,
    `${productName}, ${productArea}`,
    `${startDate.slice(0, 10)} / ${endDate.slice(0, 10)}`,
    ...customers.map(({ firstName, lastName }) => `${firstName} ${lastName}`),
  ]);
  return { status: 200, type: 'application/pdf', body };
}
