import { getRandomValues } from 'expo-crypto';
import { useState } from 'react';
import { buildPage, type PageSource } from './page';

const createKey = () =>
  Array.from(getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('');

/** Builds a page, with a new key each time. */
export function usePage({ html, script, runsAll }: PageSource, followsLinks?: boolean) {
  const [built, setBuilt] = useState(() => ({ html, script, key: createKey() }));
  const rebuild = () => setBuilt({ html, script, key: createKey() });
  if (built.html !== html || built.script !== script) rebuild();
  const { key } = built;
  return { key, content: buildPage({ html, script, runsAll }, key, followsLinks), rebuild };
}
