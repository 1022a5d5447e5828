import { readIngredient } from './ingredientLine';
import { readFileSync } from 'node:fs';
for (const l of readFileSync('/tmp/lines.txt','utf8').split('\n').filter(Boolean)) {
  const i = readIngredient(l);
  const a = i.amount?.[0];
  console.log(l.padEnd(52), '=>', a ? `${a.quantity}${a.quantity_max ? '-' + a.quantity_max : ''}|${a.unit}|${a.text}|${a.markers}` : '-', '|', i.name, '|', i.aisle ?? '??', '|', JSON.stringify({p: i.preparation, u: i.purpose, c: i.comment, m: i.measures}));
}
