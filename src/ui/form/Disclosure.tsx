import { type ReactNode, useState } from 'react';
import { FoldButton } from '../buttons/FoldButton';
import { Text } from '../Text';

interface Props {
  readonly label: string;
  readonly isOpenAtFirst?: boolean;
  /** Something in it has to be filled in. */
  readonly isAlwaysOpen?: boolean;
  readonly children: ReactNode;
}

/** Rows of a form that few people need. */
export function Disclosure({ label, isOpenAtFirst = false, isAlwaysOpen, children }: Props) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  if (isAlwaysOpen) return children;
  return (
    <>
      <FoldButton isOpen={isOpen} onPress={() => setOpen(!isOpen)} style={{ justifyContent: 'flex-end' }}>
        <Text bold color="primary">
          {label}
        </Text>
      </FoldButton>
      {isOpen && children}
    </>
  );
}
