import { type ReactNode, useEffect } from 'react';
import { loadScreen } from '@/platform/navigation';
import type { ScreenId } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { FormButton } from './FormButton';
import type { Named, RowProps } from './row';

interface Props<T> extends Named {
  readonly value?: string;
  readonly lines?: number;
  readonly icon?: ReactNode;
  /** The screen that `ask` opens, to load it before the row is pressed. */
  readonly screen: ScreenId;
  readonly ask: () => Promise<T | undefined>;
  readonly onSelect: (answer: T) => void;
}

export interface Condition {
  /** What the question depends on and the form doesn't know yet: a press only says so. */
  readonly missing?: string | false;
}

/** The base of all rows that are filled with the answer to a question. */
export function FormQuestion<T>({ screen, ask, onSelect, missing, ...row }: RowProps & Condition & Props<T>) {
  useEffect(() => void loadScreen(screen), [screen]);
  async function choose() {
    if (missing) return showBriefMessage(missing);
    const answer = await ask();
    if (answer !== undefined) onSelect(answer);
  }
  return <FormButton {...row} onPress={choose} />;
}
