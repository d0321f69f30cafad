import { AppButton } from '../buttons/Button';
import { ButtonRow } from '../buttons/ButtonRow';

interface Props {
  /** A button without a title is left out, and the other one takes the whole width. */
  readonly confirmButtonTitle?: string;
  readonly cancelButtonTitle?: string;
  readonly onOK?: () => void;
  readonly onCancel?: () => void;
  /** Outlines the confirm button too. */
  readonly bordered?: boolean;
  readonly danger?: boolean;
}

export const DialogButtonPair = ({
  confirmButtonTitle,
  cancelButtonTitle,
  onOK,
  onCancel,
  ...confirm
}: Props) => (
  <ButtonRow>
    {cancelButtonTitle ? <AppButton label={cancelButtonTitle} bordered onPress={onCancel} /> : null}
    {confirmButtonTitle ? <AppButton {...confirm} label={confirmButtonTitle} onPress={onOK} /> : null}
  </ButtonRow>
);
