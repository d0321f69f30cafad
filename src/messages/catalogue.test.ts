import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { MessageEntry } from './catalogue';
import { fill } from './fill';

type Table = Readonly<Record<string, MessageEntry>>;

const entries = readdirSync(__dirname)
  .filter(file => !/^(catalogue|fill)\.|\.test\./.test(file))
  .flatMap(file => Object.values<Table>(require(join(__dirname, file))))
  .flatMap(table => Object.values(table));

test('every text has words in both languages, and the Vietnamese ones need no more values', () => {
  const broken = entries.filter(({ defaultMessage, vi }) => {
    const names = Array.from(defaultMessage.matchAll(/\{\s*(\w+)\s*[,}]/g), ([, name = '']) => name);
    const values = Object.fromEntries(names.map(name => [name, 1]));
    return !fill(defaultMessage, 'en', values) || !fill(vi, 'vi', values);
  });
  expect(broken).toEqual([]);
  expect(entries.length).toBeGreaterThan(1000);
});
