import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { Messages } from '@/messages/common';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import type { Path } from '@/services/rest/endpoints';
import { theme } from '@/theme';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { describe } from '@/ui/lists/options';
import { PagedList } from '@/ui/lists/PagedList';
import { useSelection } from '@/ui/lists/useSelection';
import { ListPage } from '@/ui/pages/ListPage';
import type { NamedItem } from './props';

/** Lets people choose from any named records. Whoever opens it decides what follows, and closes it. */
export default function ItemChoice({
  componentId,
  title = '',
  items,
  api,
  multiple = false,
  keyIndex,
  onSelect,
}: PropsOf<'GENERAL_SELECT_ITEMS'>) {
  const { formatMessage } = useIntl();
  const { keyOf, matches } = describe({ optionIndexValue: keyIndex });
  const [text, setText] = useState('');
  const isGiven = Boolean(items?.length) || !api;
  const pages = usePages<Path, NamedItem>({
    path: isGiven ? undefined : api,
    query: { page: undefined },
    isWhole: true,
    given: isGiven ? items : undefined,
    keyOf,
  });
  const { chosen, has, toggle } = useSelection<NamedItem>([], keyOf);
  const choose = multiple ? toggle : onSelect && ((item: NamedItem) => onSelect(item, pages.rows));
  const save = { label: formatMessage(Messages.save), onPress: () => onSelect?.(chosen, items) };
  return (
    <ListPage componentId={componentId} title={title} buttons={multiple ? [save] : []}>
      <View style={styles.search}>
        <SearchBox onChangeText={setText} />
      </View>
      <PagedList
        pages={{ ...pages, rows: pages.rows.filter(row => matches(row, text)) }}
        renderRow={item => (
          <ListRow
            label={item.name}
            choice={multiple ? 'checkbox' : undefined}
            isChosen={has(item)}
            right={has(item) && <IconListSelected />}
            onPress={choose && (() => choose(item))}
          />
        )}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.space.page } });
