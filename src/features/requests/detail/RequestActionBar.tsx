/*
 * Offers the approval of a request as a wide button and, if the request allows it, a second button
 * that opens a sheet with the denial. It decides nothing itself: both choices end in callbacks of
 * the page.
 */
import { StyleSheet } from 'react-native';
import { IconApprovalMore } from '@/icons/approval';
import { Messages } from '@/messages/approval';
import { Messages as Common } from '@/messages/common';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';

interface Props {
  /**
   * Asks for this one flag only, so a record of another kind fits as well.
   */
  readonly requestInfo: {
    /** Whether "Deny" is offered. */
    readonly is_cancelable?: boolean | number;
  };
  /**
   * Neither callback gets an argument, so the caller has to bind the request that it means.
   */
  readonly approveRequest: () => void;
  readonly rejectRequest: () => void;
}

/** The decision on a request, for the `foot` of its page if the request `is_approvable`. */
export function RequestActionBar({ requestInfo, approveRequest, rejectRequest }: Props) {
  const { formatMessage } = useIntl();
  // Denying takes two taps: one for the sheet, one for the action in it.
  const showMore = () =>
    offerActions([{ label: Messages.deny_request, onPress: rejectRequest, isDanger: true }]);
  return (
    <>
      {isSet(requestInfo.is_cancelable) && (
        <AppButton bordered label={formatMessage(Common.more)} onPress={() => void showMore()}>
          <IconApprovalMore width={27} height={5} color={theme.colorPrimary} />
        </AppButton>
      )}
      <AppButton label={formatMessage(Common.approve)} onPress={approveRequest} style={styles.approve} />
    </>
  );
}

/**
 * The approval takes the width that the other button leaves.
 */
const styles = StyleSheet.create({ approve: { flex: 1 } });
