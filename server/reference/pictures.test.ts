import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { achievements } from './achievements';
import { trainingTypes } from './horses';

it('has a drawn icon for every training type and a badge for every achievement', () => {
  const named = [...trainingTypes.map(({ icon }) => `icons/${icon}`), ...achievements.map(({ id }) => `badges/${id}`)];
  expect(named.filter((name) => !existsSync(join(__dirname, `../assets/${name}.svg`)))).toEqual([]);
});
