import { StyleSheet } from 'react-native';
import { IconApprovalMore } from '@/icons/approval';
import { Messages } from '@/messages/approval';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';

/** What the signed-in person may do with a request. */
export interface RequestRights {
  readonly is_approvable?: boolean | number;
  /** Whether "Deny" is offered. */
  readonly is_cancelable?: boolean | number;
  /** For the person who has asked. */
  readonly is_deletable?: boolean | number;
}

type Props =
  | {
      readonly requestInfo: RequestRights;
      readonly approveRequest: () => void;
      readonly rejectRequest: () => void;
      readonly isDeleteAction?: false;
    }
  | { readonly isDeleteAction: true; readonly cancelRequest: () => void };

/**
 * The decision on a request, for the `foot` of its page if the request `is_approvable`. With `isDeleteAction` the
 * button for the person who has asked, for the end of the page if it `is_deletable`.
 */
export function RequestActionBar(props: Props) {
  const { formatMessage } = useIntl();
  if (props.isDeleteAction)
    return <AppButton borderedError label={formatMessage(Common.delete)} onPress={props.cancelRequest} />;
  const { requestInfo, approveRequest, rejectRequest } = props;
  async function showMore() {
    const chosen = await showActionSheet({ options: [formatMessage(Messages.deny_request)] });
    if (chosen === 0) rejectRequest();
  }
  return (
    <>
      {Boolean(requestInfo.is_cancelable) && (
        <AppButton bordered label={formatMessage(Messages.more_actions)} onPress={() => void showMore()}>
          <IconApprovalMore width={27} height={5} color={theme.colorPrimary} />
        </AppButton>
      )}
      <AppButton label={formatMessage(Common.approve)} onPress={approveRequest} style={styles.approve} />
    </>
  );
}

const styles = StyleSheet.create({ approve: { flex: 1 } });
