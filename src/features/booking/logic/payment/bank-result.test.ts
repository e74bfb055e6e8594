import { hasBankAgreed, readBankResult } from './bank-result';

const end = 'https://site.example/odeme/app-3d-result';

test.each([
  ['the bank itself', 'https://bank.example/3d?status=1', undefined],
  ['the end named in a query', `https://bank.example/3d?next=app-3d-result&status=success`, undefined],
  ['an end that tells nothing', `${end}?md=1`, undefined],
  [
    'a signature as it is',
    `${end}?status=success&hash=YWJjZA==&md=1#s`,
    { status: 'success', hash: 'YWJjZA==', md: '1' },
  ],
  ['signs written out', `${end}?status=success&hash=a%3D%2Bb+c`, { status: 'success', hash: 'a=+b+c' }],
  ['a broken sign', `${end}?status=fail&text=%50%`, { status: 'fail', text: '%50%' }],
  ['a name that comes twice, and one without a value', `${end}?status=a&=x&b&status=fail`, { status: 'fail', b: '' }],
  ['a second question mark', `${end}?status=success&back=/a?b=c`, { status: 'success', back: '/a?b=c' }],
  ['no query at all', `${end}#status`, {}],
])('%s', (_, address, result) => expect(readBankResult(address)).toEqual(result));

test.each([
  [{ status: 'SUCCESS' }, true],
  [{ status: 'successful' }, false],
  [{ Status: 'success' }, false],
  [{}, false],
])('%j is a yes: %s', (result, isYes) => expect(hasBankAgreed(result)).toBe(isYes));
