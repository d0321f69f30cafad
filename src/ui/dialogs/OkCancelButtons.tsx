/*
 * Builds a pair of buttons with default labels and puts them in the order that the current
 * language expects.
 */
import { Messages } from '@/messages/common';
import { AppButton } from '../buttons/Button';
import { ButtonRow } from '../buttons/ButtonRow';
import { useIntl } from '../intl';

interface Props {
  readonly okText?: string;
  readonly cancelText?: string;
  readonly onOK?: () => void;
  readonly onCancel?: () => void;
  readonly busy?: boolean;
}

/** OK is on the right in English and on the left in Vietnamese. */
export function OkCancelButtons({ okText, cancelText, onOK, onCancel, busy }: Props) {
  const { formatMessage } = useIntl();
  // Only this button gets `busy`; the other one can still be pressed meanwhile.
  const ok = <AppButton key="ok" label={okText ?? formatMessage(Messages.ok)} busy={busy} onPress={onOK} />;
  const cancel = (
    <AppButton
      key="cancel"
      bordered
      label={cancelText ?? formatMessage(Messages.cancel)}
      onPress={onCancel}
    />
  );
  // Any locale other than 'en' puts OK first. The keys let React keep both buttons if the order
  // changes.
  return <ButtonRow>{formatMessage(Messages.locale) === 'en' ? [cancel, ok] : [ok, cancel]}</ButtonRow>;
}
