import type { ReactNode } from 'react';
import { Text } from '@/ui/Text';
import type { Piece } from './comment';

interface Props {
  readonly pieces: readonly Piece[];
  /** Draws what was filled in; people's names are bold by themselves. */
  readonly renderFilled?: (text: string) => ReactNode;
}

export const EntryText = ({ pieces, renderFilled }: Props) => (
  <Text look="note" color="secondary">
    {pieces.map(({ text, isFilled }, index) => {
      if (!isFilled) return text;
      return (
        renderFilled?.(text) ?? (
          <Text key={index} look="note" bold color="secondary">
            {text}
          </Text>
        )
      );
    })}
  </Text>
);
