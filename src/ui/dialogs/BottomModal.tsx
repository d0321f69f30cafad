import { type ReactNode, type Ref, useEffect, useId, useImperativeHandle, useState } from 'react';
import { navigation } from '@/platform/navigation';

export interface BottomModalHandle {
  readonly showModal: () => void;
  readonly closeModal: () => void;
}

interface Props {
  readonly ref: Ref<BottomModalHandle>;
  readonly title?: string;
  /** Draws the content. It follows the state of the screen that owns the sheet. */
  readonly contentModal?: () => ReactNode;
}

/** A sheet that belongs to a screen, which opens and closes it with the functions in `ref`. */
export function BottomModal({ ref, title, contentModal }: Props) {
  const id = useId();
  const [isVisible, setVisible] = useState(false);
  useImperativeHandle(
    ref,
    () => ({ showModal: () => setVisible(true), closeModal: () => setVisible(false) }),
    [],
  );
  useEffect(() => {
    if (!isVisible) return;
    const close = () => setVisible(false);
    navigation.showOverlay({
      id,
      name: 'BOTTOM_MODAL',
      props: { title, close, children: contentModal?.() },
      onBack: close,
    });
  }, [id, isVisible, title, contentModal]);
  useEffect(() => (isVisible ? () => navigation.dismissOverlay(id) : undefined), [id, isVisible]);
  return null;
}
