import { createValue } from '@/platform/value';

export interface Notice {
  readonly text: string;
  /** Stays 10 seconds and carries a close action, for texts that may be read twice. */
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

/** For the snackbar that draws it. */
export const useNotice = () => notice.useValue(now => now);
