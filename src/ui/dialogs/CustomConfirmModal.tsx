import type { SystemConfirm } from '@/services/overlays';
import { DialogButtonPair } from './DialogButtonPair';
import { DialogCard } from './DialogCard';
import { useClose } from './useClose';

declare module '@/services/navigation' {
  interface ScreenProps {
    CUSTOM_CONFIRM_MODAL: SystemConfirm;
  }
}

/** Asks something. "Left" is the confirm button, which stands on the right. A callback closes the dialog itself. */
export default function CustomConfirmModal({
  leftButtonText,
  onPressLeftButton,
  rightButtonText,
  onPressRightButton,
  bordered,
  componentId,
  ...dialog
}: SystemConfirm & { readonly componentId?: string }) {
  const close = useClose(componentId);
  return (
    <DialogCard {...dialog}>
      {(leftButtonText || rightButtonText) && (
        <DialogButtonPair
          confirmButtonTitle={leftButtonText}
          cancelButtonTitle={rightButtonText}
          onOK={onPressLeftButton ?? close}
          onCancel={onPressRightButton ?? close}
          bordered={bordered}
        />
      )}
    </DialogCard>
  );
}
