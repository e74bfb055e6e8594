import { withoutNulls } from './without-nulls';

test('null is as good as missing, at any depth, and everything else stays', () => {
  const sent = '{"a":null,"b":[null,{"c":null,"d":0},[null]],"e":"","f":false,"__proto__":{"g":null,"h":1}}';
  const read = withoutNulls(JSON.parse(sent)) as object;
  expect(JSON.stringify(read)).toBe('{"b":[{"d":0},[]],"e":"","f":false,"__proto__":{"h":1}}');
  expect(Object.getPrototypeOf(read)).toBe(Object.prototype);
  expect(withoutNulls(null)).toBeUndefined();
});
