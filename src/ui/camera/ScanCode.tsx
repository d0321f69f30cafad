import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import { back } from '@/services/navigation';
import { useTopBar } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { Scanner } from './Scanner';
import { useLeaving } from './useLeaving';

interface Props {
  /** Called with the text of a code. False if it wasn't taken: it is passed on again as long as it is seen. */
  readonly onSuccess: (code: string) => unknown;
  /** Called if the scanner closes before it has read a code or, without `closeOnRead`, whenever it closes. */
  readonly onClose?: () => void;
  /** Otherwise it goes on with the next code that differs from the last one. */
  readonly closeOnRead?: boolean;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    SCAN_QRCODE: Props;
  }
}

export default function ScanCode({
  componentId,
  onSuccess,
  onClose,
  closeOnRead = true,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const taken = useRef<string>(undefined);
  const answered = useLeaving(() => onClose?.());
  const close = () => back(componentId);
  useTopBar(componentId, {
    visible: true,
    title: formatMessage(Common.scan_code),
  });

  function read(code: string) {
    if (code === taken.current || (closeOnRead && taken.current !== undefined)) return;
    if (onSuccess(code) === false) return;
    taken.current = code;
    if (!closeOnRead) return;
    answered();
    close();
  }

  return <Scanner onCode={read} onCancel={close} />;
}
