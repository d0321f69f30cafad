/*
 * Adds a single button to `DialogCard`. Its handler is made by `answering` for this dialog's
 * `componentId`; the title, the content and the other props go to the card unchanged.
 */
import type { SystemAlert } from '@/services/notices/overlays';
import { AppButton } from '../buttons/Button';
import { answering } from './answering';
import { DialogCard, type DialogProps } from './DialogCard';

export interface AlertProps extends DialogProps, Pick<SystemAlert, 'okButtonText' | 'onPressOkButton'> {}

declare module '@/services/navigation' {
  interface ScreenProps {
    CUSTOM_ALERT_MODAL: AlertProps;
  }
}

/** A message with one button at most. A callback has to close the dialog itself. */
export default function CustomAlertModal({
  okButtonText,
  onPressOkButton,
  componentId,
  ...dialog
}: AlertProps & { readonly componentId?: string }) {
  const answer = answering(componentId);
  // Without a text for the button the child is null, and the card draws no footer.
  return (
    <DialogCard {...dialog}>
      {okButtonText ? <AppButton label={okButtonText} onPress={answer(onPressOkButton)} /> : null}
    </DialogCard>
  );
}
