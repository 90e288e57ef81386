import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { achievements } from './achievements';
import { trainingTypes } from './horses';

it('has a drawn icon for every training type and a badge for every achievement', () => {
  const named = [...trainingTypes.map(({ icon }) => `icons/${icon}`), ...achievements.map(({ id }) => `badges/${id}`)];
  expect(named.filter((name) => !existsSync(join(__dirname, `../assets/${name}.svg`)))).toEqual([]);
});

it('draws nothing with an opacity of its own, at which an iPhone before iOS 18 ends the app', () => {
  const assets = join(__dirname, '../assets');
  const drawings = readdirSync(assets, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.svg'));
  expect(drawings).not.toEqual([]);
  expect(drawings.filter((file) => /[\s;"]opacity\s*[=:]/.test(readFileSync(join(assets, file), 'utf8')))).toEqual([]);
});
