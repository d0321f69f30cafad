import { useState } from 'react';
import { editNumber } from './typedNumber';

interface Row {
  readonly value?: string | number | null;
  /** The value as the row shows it. */
  readonly shown: string;
  readonly onChange?: (number: string) => void;
  /** "500.000" is half a million. */
  readonly canPointSeparate?: boolean;
  /** The number may be below 0. */
  readonly isSigned?: boolean;
}

/** What a row does with its text: it passes on the number that was understood, without thousands separators. */
export function useTypedNumber({ value, shown, onChange, canPointSeparate, isSigned }: Row) {
  /** The number whose point may still turn out to separate thousands. */
  const [open, setOpen] = useState<string>();
  return (text: string) => {
    const edited = editNumber(shown, text, { isOpen: open === value, canPointSeparate });
    const number = isSigned && text.startsWith('-') ? `-${edited.number}` : edited.number;
    setOpen(edited.isOpen ? number : undefined);
    onChange?.(number);
  };
}
