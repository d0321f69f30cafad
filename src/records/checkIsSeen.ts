import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { NotSent } from '@/services/notices/failures';
import { isSame } from './isSame';

interface Shown<T> {
  readonly shown: T | undefined;
  /** Reads the record as it is now. */
  readonly read: () => Promise<T | undefined>;
  /** What people agree to. */
  readonly toValues: (record: T | undefined) => unknown;
  readonly refusal: MessageEntry;
}

/** Nobody agrees to what they haven't seen: others may have changed it since. */
export async function checkIsSeen<T>({ shown, read, toValues, refusal }: Shown<T>) {
  if (!isSame(toValues(await read()), toValues(shown))) throw new NotSent(getIntl().formatMessage(refusal));
}
