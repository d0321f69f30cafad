import { createValue } from '@/platform/value';

interface Notice {
  readonly text: string;
  /** Stays for 10 seconds and has a close button, for texts that take longer to read. */
  readonly long: boolean;
}

const notice = createValue<Notice | undefined>(undefined);
let timer: ReturnType<typeof setTimeout> | undefined;

export function showBriefMessage(text: string, long = false) {
  clearTimeout(timer);
  timer = setTimeout(closeNotice, long ? 10_000 : 3_000);
  notice.set({ text, long });
}

export function closeNotice() {
  clearTimeout(timer);
  notice.set(undefined);
}

/** Called before a dialog or a sheet opens, which a short notice could cover. */
export function makeRoom() {
  if (!notice.get()?.long) closeNotice();
}

/** For the snackbar, which displays it. */
export const useNotice = () => notice.useValue(now => now);
