import { useState } from 'react';
import { useStored } from '@/records/stored';
import type { OpenShift } from '../records';

type Drafts = Readonly<Record<string, OpenShift>>;

/** The open shifts that were seen and aren't published yet, of all weeks and branches. */
export function useDrafts() {
  const [drafts, setDrafts] = useState<Drafts>({});
  /** What each list held when it was read last, also of weeks that don't show any more. */
  const [lists] = useState(() => new Map<string, readonly OpenShift[]>());
  // Published or deleted.
  useStored('openShift', ({ id }) =>
    setDrafts(held => Object.fromEntries(Object.entries(held).filter(([known]) => known !== String(id)))),
  );
  return {
    drafts,
    /** A draft that its list no longer holds has been deleted. */
    note(list: string, listed: readonly OpenShift[]) {
      const gone = new Set(lists.get(list)?.map(({ id }) => String(id)));
      lists.set(list, listed);
      setDrafts(held => {
        const kept = Object.entries(held).filter(([id]) => !gone.has(id));
        const seen = listed
          .filter(({ is_draft }) => is_draft)
          .map(shift => [String(shift.id), shift] as const);
        return Object.fromEntries([...kept, ...seen]);
      });
    },
  };
}
export type DraftNotes = ReturnType<typeof useDrafts>;
