import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { DialogCard } from '@/ui/dialogs/DialogCard';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly message: string;
  readonly onAnswer: (remedy?: 'photo' | 'code') => void;
}

/** Lets the user confirm a clock-in or clock-out with either of them. */
export default function PhotoOrCode({ message, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  return (
    <DialogCard title={formatMessage(Common.announcement)} content={message}>
      <ButtonRow>
        <AppButton label={formatMessage(Messages.take_a_photo)} onPress={() => onAnswer('photo')} />
        <AppButton label={formatMessage(Common.scan_code)} onPress={() => onAnswer('code')} />
      </ButtonRow>
      <AppButton label={formatMessage(Common.cancel)} transparent onPress={() => onAnswer()} />
    </DialogCard>
  );
}
