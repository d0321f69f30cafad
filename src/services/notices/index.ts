import { createValue } from '@/platform/value';

interface Notice {
  readonly text: string;
  /** Stays for 10 seconds at least and has a close button, for texts that people may want to read twice. */
  readonly long: boolean;
}

const notice = createValue<Notice | undefined>(undefined);
let timer: ReturnType<typeof setTimeout> | undefined;

/** A moment to notice it, and time for about 200 words a minute. */
const toRead = (text: string) => 1_000 + 60 * text.length;

export function showBriefMessage(text: string, long = false) {
  clearTimeout(timer);
  timer = setTimeout(closeNotice, Math.max(long ? 10_000 : 3_000, toRead(text)));
  notice.set({ text, long });
}

export function closeNotice() {
  clearTimeout(timer);
  notice.set(undefined);
}

/** Ends a short notice: before a dialog or a sheet opens, which it could cover, and before something is sent again. */
export function makeRoom() {
  if (!notice.get()?.long) closeNotice();
}

/** For the snackbar, which displays it. */
export const useNotice = () => notice.useValue(now => now);
