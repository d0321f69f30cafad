import { useEffect, useState } from 'react';
import { findPeople } from './calls';
import type { Discussed } from './comment';
import type { Person } from './draft';

const PAUSE = 200;

interface Found {
  readonly word: string;
  readonly people: readonly Person[];
}

/** The people whose names go with a word, once the typing pauses; none without a word. */
export function usePeople(record: Discussed, word: string) {
  const [found, setFound] = useState<Found>({ word: '', people: [] });
  const { source, id, bundle_id } = record;
  useEffect(() => {
    if (!word) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      // A failure has been told. Typing on tries again.
      const people = await findPeople({ source, id, bundle_id }, word).catch(() => []);
      if (isLatest) setFound({ word, people });
    }, PAUSE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [word, source, id, bundle_id]);
  // While more letters of the same name are looked up, the list keeps those it has.
  const isSame = word && found.word && (word.startsWith(found.word) || found.word.startsWith(word));
  return isSame ? found.people : [];
}
