import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconLink } from '@/icons/fields';
import { Messages } from '@/messages/employees';
import { gotoRoute } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { SectionTitle } from '@/ui/SectionTitle';
import { useReappearance } from '@/ui/useReappearance';
import { fetchInviteRequests } from './calls';

type Requests = Awaited<ReturnType<typeof fetchInviteRequests>>;

/**
 * Only managers approve these requests. They load along with the list, which also works without them, and whenever the
 * manager comes back to it: people may have opened the link by then.
 */
export function useInviteRequests(componentId: string, isListLoading: boolean) {
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const isWanted = isListLoading && isManager;
  const [requests, setRequests] = useState<Requests>();
  const load = () => void fetchInviteRequests().then(setRequests, () => {});
  useEffect(() => {
    if (isWanted) load();
  }, [isWanted]);
  useReappearance(componentId, () => requests && load());
  return requests;
}

/** People who have followed the company's invite link and are waiting for approval. */
export function InviteRequests({ items, meta }: Requests) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <SectionTitle title={formatMessage(Messages.invite_link_requests)} />
      </View>
      <ListRow
        label={formatMessage(Messages.invite_link_request_count, { n: meta?.total ?? items.length })}
        note={formatMessage(Messages.pending_request)}
        left={
          <View style={styles.icon}>
            <IconLink color={theme.white} />
          </View>
        }
        onPress={() => gotoRoute('APPROVAL_SHARE_LINK_REQUEST')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: theme.space.card },
  title: { paddingHorizontal: theme.space.page },
  icon: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: theme.colorPrimary,
  },
});
