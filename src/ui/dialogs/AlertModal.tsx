/*
 * Renames the props of a message dialog and passes them on, without any state of its own.
 * `componentId` travels along in `dialog`.
 */
import CustomAlertModal, { type AlertProps } from './CustomAlertModal';

interface Props extends Pick<AlertProps, 'title' | 'modalType'> {
  readonly message?: AlertProps['content'];
  /**
   * Without it, the dialog has no button, and the callback below is never called.
   */
  readonly okButtonTitle?: string;
  readonly onOkButtonPressCallBack?: () => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    ALERT_MODAL: Props;
  }
}

/** `CustomAlertModal` with the prop names that screens use. */
export default function AlertModal({
  message,
  okButtonTitle,
  onOkButtonPressCallBack,
  ...dialog
}: Props & { readonly componentId?: string }) {
  return (
    <CustomAlertModal
      {...dialog}
      content={message}
      okButtonText={okButtonTitle}
      onPressOkButton={onOkButtonPressCallBack}
    />
  );
}
