/*
 * Shows a question in `DialogCard` with a pair of buttons below. The "left" props feed the confirm
 * button, which the pair draws second, and the "right" ones the cancel button.
 */
import type { SystemConfirm } from '@/services/notices/overlays';
import { answering } from './answering';
import { DialogButtonPair } from './DialogButtonPair';
import { DialogCard } from './DialogCard';

declare module '@/services/navigation' {
  interface ScreenProps {
    CUSTOM_CONFIRM_MODAL: SystemConfirm;
  }
}

/** A question, with the confirm button ("left") on the right. Callbacks have to close the dialog. */
export default function CustomConfirmModal({
  leftButtonText,
  onPressLeftButton,
  rightButtonText,
  onPressRightButton,
  bordered,
  danger,
  componentId,
  ...dialog
}: SystemConfirm & { readonly componentId?: string }) {
  const answer = answering(componentId);
  // The check for both texts keeps the card from drawing an empty footer. With one text, the pair
  // draws that button alone.
  return (
    <DialogCard {...dialog}>
      {leftButtonText || rightButtonText ? (
        <DialogButtonPair
          confirmButtonTitle={leftButtonText}
          cancelButtonTitle={rightButtonText}
          onOK={answer(onPressLeftButton)}
          onCancel={answer(onPressRightButton)}
          bordered={bordered}
          danger={danger}
        />
      ) : null}
    </DialogCard>
  );
}
