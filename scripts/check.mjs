import { readdir, readFile } from 'node:fs/promises';
import { root } from './steps/run.mjs';

const TABLES = `${root}src/navigator/routes/`;

const files = (await readdir(TABLES)).filter((file) => file.endsWith('.ts'));
const tables = (await Promise.all(files.map((file) => readFile(TABLES + file, 'utf8')))).join('\n');
const namesOf = (row) => new Set([...tables.matchAll(row)].map(([, name]) => name));

const all = namesOf(/name: '(\w+)',\s*load:/g);
const open = [...namesOf(/name: '(\w+)',\s*load: notBuilt\b/g)].sort();

console.log(`${open.length} of ${all.size} screens are not built yet${open.length > 0 ? `:\n${open.join(', ')}` : ''}`);
