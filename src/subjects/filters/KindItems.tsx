/*
 * Lists the items of one kind, fetched from its `api` or taken from its `data`, with a search box
 * if the kind asks for one. The loaded rows pass through `fits` before they are drawn, so a region
 * chosen under another tab narrows the branches here without a new request. A press goes up
 * through `onSelectItem`, and the changed selection comes back as a prop to mark the rows.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { usePages } from '@/records/usePages';
import type { Path } from '@/services/rest/endpoints';
import { isUserRegion } from '@/services/session/roles';
import { type Organization, selectors } from '@/state';
import { theme } from '@/theme';
import { RadioMark } from '@/ui/fields/RadioButton';
import { SearchBox } from '@/ui/fields/SearchBox';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { useSearch } from '@/ui/lists/useSearch';
import { reachOf } from '../employees/staffScope';
import { fits } from './choose';
import { chosenOf, type FilterKind, type FilterSelection, type Item, identify } from './kinds';

interface Props {
  readonly id: string;
  readonly kind: FilterKind;
  readonly selection: FilterSelection;
  readonly isSeveral: boolean;
  readonly onSelectItem: (item: Item) => void;
}

/** Heads of a region only choose among its branches. */
function ownRegion(kind: string, organization?: Organization) {
  // A missing region_id also means no bound, so the query never carries an empty one.
  const isBound = kind === 'branch' && organization?.region_id && isUserRegion(organization);
  return isBound ? { region_id: organization.region_id } : {};
}

const Mark = ({ isSeveral, isChosen }: { readonly isSeveral: boolean; readonly isChosen: boolean }) => {
  if (!isSeveral) return <RadioMark selected={isChosen} />;
  const Box = isChosen ? IconCheckboxChecked : IconCheckboxUnchecked;
  return <Box width={20} height={20} color={theme.colorPrimary} />;
};

/** The items that can be selected for one criterion. */
export function KindItems({ id, kind, selection, isSeveral, onSelectItem }: Props) {
  const { api, params, data, notPaging, isSearch, indexLabel = 'name' } = kind;
  const organization = useSelector(selectors.getUserOrganization);
  const { text, onSearch } = useSearch();
  // Later spreads win: ownRegion follows `params`, so these can't replace the region of its head,
  // and the search text comes last. A kind with is_all is asked for whole, without a page number.
  const pages = usePages<Path, Item>({
    path: api,
    query: {
      ...(params?.is_all ? { page: undefined } : {}),
      ...params,
      ...ownRegion(id, organization),
      ...(text ? { 'filter[name]': text } : {}),
    },
    isWhole: notPaging || Boolean(params?.is_all),
    given: api ? undefined : (data ?? []),
    toRows: kind.standizeResponse,
    // The same key tells rows apart here and finds the chosen ones below, so the two have to stay
    // in step.
    keyOf: item => identify(item, kind),
  });
  // Compared by key, not by reference: an item handed in by the opener is another object than the
  // fetched row.
  const chosen = chosenOf(selection, id).map(item => identify(item, kind));
  const isChosen = (item: Item) => chosen.includes(identify(item, kind));
  // What the user's role reaches limits the rows even while nothing is selected. The filter works
  // on a copy, so rows hidden by one region return with another.
  const reach = reachOf(organization);
  return (
    <>
      {isSearch && <SearchBox onChangeText={onSearch} style={styles.search} />}
      <PagedList
        pages={{ ...pages, rows: pages.rows.filter(item => fits(id, item, selection, reach)) }}
        renderRow={item => (
          <ListRow
            label={String(item[indexLabel] ?? '')}
            choice={isSeveral ? 'checkbox' : 'radio'}
            isChosen={isChosen(item)}
            right={<Mark isSeveral={isSeveral} isChosen={isChosen(item)} />}
            onPress={() => onSelectItem(item)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.space.card } });
