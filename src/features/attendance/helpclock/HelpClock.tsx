import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { IconScanQr } from '@/icons/accountMenu';
import { Messages as Common } from '@/messages/common';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { filterButton } from '@/ui/bars/barButtons';
import { TitleChoice } from '@/ui/bars/TitleChoice';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { AllRow } from './AllRow';
import { chooseShift } from './chooseShift';
import { HelpRow } from './HelpRow';
import { useHelpList } from './useHelpList';
import { useScanning } from './useScanning';

/** Clocks the people of one shift in and out: one by one, all at once, or by their codes. */
export default function HelpClock({ componentId }: PropsOf<'QUICK_EMPLOYEE_SHIFT_CHECK'>) {
  const { formatMessage } = useIntl();
  const list = useHelpList();
  const { shift, setShift, pages } = list;

  async function choose() {
    const chosen = await chooseShift(shift);
    if (chosen) setShift(chosen);
    return chosen;
  }
  const start = useEffectEvent(() => void choose());
  useEffect(() => start(), []);
  const scan = useScanning(shift, choose);

  const title = (
    <TitleChoice
      label={formatMessage(Common.quick_check_shift)}
      chosen={shift?.name || formatMessage(Common.select_shift)}
      onPress={choose}
    />
  );
  const buttons = [
    {
      label: formatMessage(Common.scan_code),
      icon: <IconScanQr color={theme.colorSecondary} />,
      onPress: scan,
    },
    filterButton(list.openFilter, list.filteredBy),
  ];
  return (
    <ListPage componentId={componentId} title={title} buttons={buttons}>
      <SearchBox onChangeText={list.onSearch} style={styles.search} />
      {pages.rows.length > 0 && <AllRow list={list} />}
      <PagedList
        pages={pages}
        empty={shift ? undefined : <EmptyState emptyLabel={formatMessage(Common.select_shift)} />}
        renderRow={item => <HelpRow key={item.id} item={item} list={list} />}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.space.page, paddingBottom: theme.space.label } });
