import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/requestList';
import type { Pages } from '@/records/usePages';
import type { EmployeeRequest } from '@/state';
import { RequestItem } from '@/subjects/requests/RequestItem';
import { theme } from '@/theme';
import { AddButtonRoom } from '@/ui/buttons/AddButton';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';

interface Props {
  readonly pages: Pages<EmployeeRequest>;
  /** While several are being selected. */
  readonly selected?: readonly EmployeeRequest[];
  readonly onSelect?: (request: EmployeeRequest) => void;
}

/** The cards of one tab. */
export function RequestRows({ pages, selected, onSelect }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.list}>
      <PagedList
        pages={pages}
        empty={<EmptyState emptyLabel={formatMessage(Messages.request_empty)} />}
        footer={<AddButtonRoom />}
        renderRow={request => (
          <View style={styles.row}>
            <RequestItem
              item={request}
              selectMode={Boolean(selected)}
              selected={selected}
              onPressSelect={() => onSelect?.(request)}
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: theme.background },
  row: { paddingTop: theme.space.card, paddingHorizontal: theme.space.page },
});
