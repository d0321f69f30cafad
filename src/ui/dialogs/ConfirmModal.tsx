/*
 * Renames the props of a question and passes them on. What confirms becomes the left button and
 * what cancels the right one, the names that `CustomConfirmModal` expects.
 */
import type { ReactNode } from 'react';
import type { SystemConfirm } from '@/services/notices/overlays';
import CustomConfirmModal from './CustomConfirmModal';

interface Props extends Pick<SystemConfirm, 'title' | 'modalType' | 'bordered'> {
  /** A function receives the dialog's id, with which its content can close it. */
  readonly message?: ReactNode | ((card: { readonly componentId?: string }) => ReactNode);
  readonly confirmButtonTitle?: string;
  readonly cancelButtonTitle?: string;
  readonly onConfirmPress?: () => void;
  readonly onCancelPress?: () => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    CONFIRM_MODAL: Props;
  }
}

/** `CustomConfirmModal` with the prop names that screens use. */
export default function ConfirmModal({
  message,
  confirmButtonTitle,
  cancelButtonTitle,
  onConfirmPress,
  onCancelPress,
  ...dialog
}: Props & { readonly componentId?: string }) {
  // `dialog` holds whatever was not renamed, `componentId` included, so it can be handed to a
  // `message` that is a function. That function runs on each render and should only return
  // content.
  return (
    <CustomConfirmModal
      {...dialog}
      content={typeof message === 'function' ? message(dialog) : message}
      leftButtonText={confirmButtonTitle}
      onPressLeftButton={onConfirmPress}
      rightButtonText={cancelButtonTitle}
      onPressRightButton={onCancelPress}
    />
  );
}
