import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import type { SystemConfirm } from '@/services/notices/overlays';
import { TextInput } from '../fields/TextInput';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { useUnsaved } from '../useUnsaved';
import CustomConfirmModal from './CustomConfirmModal';

interface Props extends Pick<SystemConfirm, 'content' | 'leftButtonText' | 'rightButtonText'> {
  readonly title?: string;
  /** What was typed before, if that wasn't of use yet. */
  readonly written?: string;
  /** Called with what was typed, which may be empty. */
  readonly onPressLeftButton?: (reason: string) => void;
  readonly onPressRightButton?: () => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    PROMPT_MODAL: Props;
    PROMPT_MODAL_DELETE: Props;
  }
}

/** Asks for a decision and the reason for it. Callbacks have to close the dialog themselves. */
export default function PromptModal({
  content,
  written = '',
  leftButtonText,
  rightButtonText,
  onPressLeftButton,
  ...dialog
}: Props & Pick<SystemConfirm, 'modalType' | 'danger'> & { readonly componentId?: string }) {
  const { formatMessage } = useIntl();
  const [reason, setReason] = useState(written);
  useUnsaved(reason !== written);
  return (
    <CustomConfirmModal
      {...dialog}
      content={
        <>
          {typeof content === 'string' ? <Text align="center">{content}</Text> : content}
          <TextInput
            rows={3}
            placeholder={formatMessage(Common.type_reason)}
            value={reason}
            onChangeText={setReason}
          />
        </>
      }
      leftButtonText={leftButtonText ?? formatMessage(Common.confirm)}
      onPressLeftButton={onPressLeftButton && (() => onPressLeftButton(reason))}
      rightButtonText={rightButtonText ?? formatMessage(Common.cancel)}
    />
  );
}
