import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { NotSent } from '@/services/notices/failures';
import { isSame } from './isSame';
import { readPresent } from './readFrom';

export interface Shown<T> {
  readonly shown: T | undefined;
  /** Reads the record as it is now. */
  readonly read: () => Promise<T | undefined>;
  /** What people agree to. */
  readonly toValues: (record: T) => unknown;
  readonly refusal?: MessageEntry;
}

/** For a form, which holds the values instead of the record. */
export const seenInForm = <T, Kept>(
  shown: T,
  read: () => Promise<Kept | undefined>,
  toValues: (kept: Kept) => T,
): Shown<T> => ({
  shown,
  read: async () => {
    const now = await read();
    return now && toValues(now);
  },
  toValues: values => values,
});

/** Nobody agrees to what they haven't seen: others may have changed it since. Resolves to the record as it is now. */
export async function checkIsSeen<T>({
  shown,
  read,
  toValues,
  refusal = Messages.changed_meanwhile,
}: Shown<T>) {
  const now = await readPresent(read);
  if (!shown || !isSame(toValues(now), toValues(shown))) throw new NotSent(getIntl().formatMessage(refusal));
  return now;
}
