import { isSamePeriod } from './radio-button';

const period = (name: string) => ({ name: 'Dönem', selectedTourDetailPeriod: { name } });

test.each([
  [{ name: 'Farketmez' }, { name: 'Farketmez', selectedTourDetailPeriod: null }, true],
  [{ name: 'Temmuz' }, { name: 'Ağustos' }, false],
  [period('12 Temmuz'), period('12 Temmuz'), true],
  [period('12 Temmuz'), period('19 Temmuz'), false],
  [{ name: 'Dönem' }, period('12 Temmuz'), false],
  [period('12 Temmuz'), { name: 'Dönem' }, false],
  [{ name: 'Farketmez' }, undefined, false],
])('tour periods %j and %j', (item, selected, isSame) => expect(isSamePeriod(item, selected)).toBe(isSame));
