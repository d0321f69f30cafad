import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { Messages } from '@/messages/common';
import { getOffsetTimezone } from '@/services/dates';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { SearchBox } from '../fields/SearchBox';
import { useIntl } from '../intl';
import { ChooserModal } from './ChooserModal';
import { fold } from './fold';
import { ListRow } from './ListRow';
import { PagedList } from './PagedList';
import { type Query, usePages } from './usePages';
import { useSelection } from './useSelection';

/** A record, or the name of a time zone. */
type Option = object | string;

interface Props {
  /** Where to load the rows from, relative to the REST base URL. Without it `data` holds them. */
  readonly api?: string;
  readonly params?: Query;
  readonly data?: readonly Option[];
  readonly isPaging?: boolean;
  /** Either of these converts the `data` of a reply into rows. */
  preSetDataFunction?(data: unknown): readonly Option[] | Promise<readonly Option[]>;
  customData?(data: unknown): readonly Option[];
  /** Listed before all others. */
  readonly defaultItem?: Option;
  readonly multiSelect?: boolean;
  /** The current selection: a row, or a list of rows. */
  readonly selectedItem?: Option | readonly Option[] | null;
  /** Called after the picker has closed. Callers can name the type of their rows: `(region: Unit) => …`. */
  onSelectItem?(choice: Option | readonly Option[]): void;
  /** The fields that hold a row's name and its key. */
  readonly optionIndexName?: string;
  readonly optionIndexValue?: string;
  readonly search?: unknown;
  readonly timezone?: boolean;
  /** Draws the content of a row instead of its label and note. */
  renderItem?(row: Option): ReactElement;
  readonly style?: StyleProp<ViewStyle>;
  /** What is being selected, for screen readers: the top bar shows the same title for everything. */
  readonly title?: string;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    PICKER: Props;
  }
}

const read = (row: unknown, field: string) => (row as Readonly<Record<string, unknown>> | undefined)?.[field];
const toText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** How to identify, label and search the rows of this picker. */
function describe({ optionIndexName = 'name', optionIndexValue = 'id', timezone }: Props) {
  const keyOf = (row: unknown) => (typeof row === 'string' ? row : read(row, optionIndexValue));
  const labelOf = (row: Option) =>
    typeof row === 'string' ? row : toText(read(row, 'title') || read(row, optionIndexName));
  const wordsOf = (row: Option) =>
    timezone && typeof row === 'string' ? `${row} GMT${getOffsetTimezone(row)}` : labelOf(row);
  return {
    keyOf,
    labelOf,
    isSame: (one: unknown, other: unknown) => toText(keyOf(one)) === toText(keyOf(other)),
    matches: (row: Option, text: string) => fold(wordsOf(row)).includes(fold(text)),
  };
}

function usePicker(props: Props, componentId: string) {
  const { api, params, data, isPaging, preSetDataFunction, customData, defaultItem, selectedItem } = props;
  const { keyOf, labelOf, isSame, matches } = describe(props);
  const [text, onSearch] = useState('');
  const pages = usePages<Option>({
    path: api,
    query: isPaging ? params : { page: undefined, ...params },
    isWhole: !isPaging,
    given: data,
    toRows: preSetDataFunction ?? customData,
    keyOf,
  });
  const { chosen, has, toggle } = useSelection<Option>(selectedItem, isSame);

  function answer(choice: Option | readonly Option[]) {
    back(componentId);
    props.onSelectItem?.(choice);
  }
  const isAnswered = pages.rows.length > 0 || !(pages.loading || pages.failure);
  const rows = defaultItem && isAnswered ? [defaultItem, ...pages.rows] : pages.rows;
  return {
    pages: { ...pages, rows: rows.filter(row => matches(row, text)) },
    onSearch,
    labelOf,
    isChosen: (row: Option) => (props.multiSelect ? has(row) : isSame(selectedItem, row)),
    onPress: props.multiSelect ? toggle : answer,
    finish: props.multiSelect ? () => answer(chosen) : undefined,
  };
}

/** Rows can bring their own element or a note. */
const contentOf = (row: Option) => read(row, 'itemComponent') as ReactNode;
const noteOf = (row: Option) => toText(read(row, 'request_permission_advance'));

/** Fills a form field with one or several rows of a list. */
export default function Picker({ componentId, ...props }: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { pages, onSearch, labelOf, isChosen, onPress, finish } = usePicker(props, componentId);
  return (
    <ChooserModal componentId={componentId} title={formatMessage(Messages.select)} onSave={finish}>
      {props.search ? <SearchBox onChangeText={onSearch} style={styles.search} /> : null}
      <View
        role={props.multiSelect ? 'group' : 'radiogroup'}
        aria-label={props.title}
        style={[styles.list, props.style]}
      >
        <PagedList
          pages={pages}
          renderRow={row => (
            <ListRow
              label={labelOf(row)}
              note={noteOf(row)}
              choice={props.multiSelect ? 'checkbox' : 'radio'}
              isChosen={isChosen(row)}
              right={isChosen(row) && <IconListSelected />}
              onPress={() => onPress(row)}
            >
              {props.renderItem?.(row) ?? contentOf(row)}
            </ListRow>
          )}
        />
      </View>
    </ChooserModal>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.contentPadding }, list: { flex: 1 } });
