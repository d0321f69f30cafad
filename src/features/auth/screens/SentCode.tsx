/*
 * Tells people where their code was sent, with the contact masked, and takes the code in boxes.
 */
import { Messages } from '@/messages/signIn';
import { maskString } from '@/services/words/text';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { CodeBoxes } from '../CodeBoxes';
import { codeLength } from '../codeLength';

/**
 * Used in the sentence only; no timer here depends on it.
 */
const MINUTES = 5;

interface Props {
  readonly codeType: string;
  /** The phone number or e-mail address to which the code was sent. */
  readonly contact?: string;
  readonly code: string;
  readonly onChangeCode: (code: string) => void;
  readonly onFilled: (code: string) => void;
}

export function SentCode({ codeType, contact = '', ...boxes }: Props) {
  const { formatMessage } = useIntl();
  // One length serves the sentence and the boxes, so the number of digits announced agrees with
  // the number expected.
  const length = codeLength(codeType);
  return (
    <>
      <Text align="center">
        {formatMessage(Messages.sign_in_send_verification_code_detail, {
          num: length,
          contact: maskString(contact),
          minutes: MINUTES,
        })}
      </Text>
      <CodeBoxes {...boxes} length={length} />
    </>
  );
}
