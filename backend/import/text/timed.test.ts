import { tellsHowLong } from './timed';

test.each([
  'simmer 1hr',
  '400f 8 min done',
  '200 °C 20 Min., zwischendurch schütteln',
  'Cebula 5 s/obr. 5',
  '٢٠ دقيقة على ٢٠٠',
  '1차 발효 1시간',
  '180度15分钟翻面再10分钟',
])('"%s" is no ingredient', (line) => expect(tellsHowLong(line)).toBe(true));

test.each([
  '2 minute noodles',
  '1 pack 5-minute rice',
  '1 ч. л. соли',
  'соль — ½ ч.л.',
  'warm water 40 °C',
  'rice (soaked for 30 min)',
  'Cheddar, 12 months old',
])('"%s" may be one', (line) => expect(tellsHowLong(line)).toBe(false));
