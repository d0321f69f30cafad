import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/salaryAdvance';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { describe } from '@/ui/lists/options';
import { PagedList } from '@/ui/lists/PagedList';
import { useSearch } from '@/ui/lists/useSearch';
import { ListPage } from '@/ui/pages/ListPage';

const { matches } = describe({});

/** The banks to which a loan can be paid. Whoever opens the list keeps it for the next time. */
export default function BankList({ componentId, banks, onSelectBank }: PropsOf<'SELECT_BANK'>) {
  const { formatMessage } = useIntl();
  const { text, onSearch } = useSearch(200);
  const pages = usePages({
    path: banks?.length ? undefined : 'salary-loan/bank-list',
    query: { page: undefined },
    given: banks?.length ? banks : undefined,
    isWhole: true,
    keyOf: ({ name, swift_code }) => `${swift_code} ${name}`,
  });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.select_bank)}>
      <SearchBox onChangeText={onSearch} style={styles.search} />
      <PagedList
        pages={{ ...pages, rows: pages.rows.filter(bank => matches(bank, text)) }}
        renderRow={bank => <ListRow label={bank.name} onPress={() => onSelectBank(bank, pages.rows)} />}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.space.page } });
