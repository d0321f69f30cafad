import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';

interface Props {
  readonly count: number;
  readonly onApprove: () => unknown;
  readonly onDeny: () => unknown;
  readonly onSelectAll: () => void;
}

export function SelectionButtons({ count, onApprove, onDeny, onSelectAll }: Props) {
  const { formatMessage } = useIntl();
  const showActions = () =>
    offerActions([
      { label: Common.approve, onPress: count > 0 && onApprove },
      { label: Common.deny, onPress: count > 0 && onDeny, isDanger: true },
      { label: Common.select_all, onPress: onSelectAll },
    ]);
  return (
    <>
      <AppButton
        bordered
        disabled={count === 0}
        label={formatMessage(Common.deny)}
        onPress={() => void onDeny()}
        style={styles.half}
      />
      <AppButton
        label={`${formatMessage(Common.approve)} (${count})`}
        onPress={() => void showActions()}
        style={styles.half}
      />
    </>
  );
}

const styles = StyleSheet.create({ half: { flex: 1 } });
