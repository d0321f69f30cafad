import { useState } from 'react';
import type { Id } from '@/state';
import type { OpenShift } from '../records';

type Drafts = Readonly<Record<string, OpenShift>>;

/** The open shifts that were seen and aren't published yet, of all weeks and branches. */
export function useDrafts() {
  const [drafts, setDrafts] = useState<Drafts>({});
  return {
    drafts,
    /** `former` is what the same list held before: a draft that is gone has been deleted. */
    note: (listed: readonly OpenShift[], former: readonly OpenShift[] = []) =>
      setDrafts(held => {
        const gone = new Set(former.map(({ id }) => String(id)));
        const kept = Object.entries(held).filter(([id]) => !gone.has(id));
        const seen = listed
          .filter(({ is_draft }) => is_draft)
          .map(shift => [String(shift.id), shift] as const);
        return Object.fromEntries([...kept, ...seen]);
      }),
    forget: (published: readonly Id[]) =>
      setDrafts(held =>
        Object.fromEntries(Object.entries(held).filter(([id]) => !published.map(String).includes(id))),
      ),
  };
}
export type DraftNotes = ReturnType<typeof useDrafts>;
