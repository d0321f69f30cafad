import { type ReactNode, useEffect } from 'react';
import { loadScreen } from '@/platform/navigation';
import type { ScreenId } from '@/services/navigation';
import { FormButton } from './FormButton';
import type { RowProps } from './row';

interface Props<T> {
  readonly value?: string;
  readonly lines?: number;
  readonly icon?: ReactNode;
  /** The screen that `ask` opens, to load it before the row is pressed. */
  readonly screen: ScreenId;
  readonly ask: () => Promise<T | undefined>;
  readonly onSelect: (answer: T) => void;
}

/** The base of all rows that are filled with the answer to a question. */
export function FormQuestion<T>({ screen, ask, onSelect, ...row }: RowProps & Props<T>) {
  useEffect(() => void loadScreen(screen), [screen]);
  async function choose() {
    const answer = await ask();
    if (answer !== undefined) onSelect(answer);
  }
  return <FormButton {...row} onPress={choose} />;
}
