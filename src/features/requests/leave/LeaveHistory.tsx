import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/leave';
import { tellStored } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { useRemoval } from '@/records/useRemoval';
import type { PropsOf } from '@/services/navigation';
import { type LeaveApplication, selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { LeaveCard } from './LeaveCard';

/** The leave for which the user has asked, and what has become of it. */
export default function LeaveHistory({ componentId }: PropsOf<'LEAVE_HISTORY'>) {
  const { formatMessage } = useIntl();
  const member = useSelector(selectors.getUserOrganization);
  const user = useSelector(selectors.getUser);
  const leave = usePages({
    path: 'workingday-config/employee-list',
    query: { user_id: user?._id ?? member?.user_id },
  });
  const { remove } = useRemoval();

  const withdraw = (row: LeaveApplication) =>
    remove({
      question: formatMessage(Messages.confirm_delete_onleave),
      path: 'onleave/delete',
      body: { id: row.id },
      onRemoved() {
        leave.remove(row);
        tellStored('request');
      },
    });

  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.leave_history)}>
      <View style={styles.list}>
        <PagedList
          pages={leave}
          empty={<EmptyState emptyLabel={formatMessage(Messages.no_leave)} />}
          renderRow={row => <LeaveCard leave={row} onWithdraw={() => void withdraw(row)} />}
        />
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: theme.background } });
