import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { Messages } from '@/messages/common';
// biome-ignore lint/style/noRestrictedImports: whoever opens it says what is loaded.
import { type Query, usePages } from '@/records/usePages';
import { back } from '@/services/navigation';
import type { Path } from '@/services/rest/endpoints';
import { theme } from '@/theme';
import { SearchBox } from '../fields/SearchBox';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { ChooserModal } from './ChooserModal';
import { ListRow } from './ListRow';
import { describe, type Option, type OptionFields, readField, toText } from './options';
import { PagedList } from './PagedList';
import { useSelection } from './useSelection';

/** The rows to select from, and how they look. */
export interface PickerList extends OptionFields {
  /** Where to load the rows from. Without it `data` holds them. */
  readonly api?: Path;
  readonly params?: Query;
  readonly data?: readonly Option[];
  readonly isPaging?: boolean;
  /** Either of these converts the `data` of a reply into rows. */
  preSetDataFunction?(data: unknown): readonly Option[] | Promise<readonly Option[]>;
  customData?(data: unknown): readonly Option[];
  /** Listed before all others. */
  readonly defaultItem?: Option;
  readonly search?: unknown;
  /** Draws the content of a row instead of its label and note. */
  renderItem?(row: Option): ReactElement;
  readonly style?: StyleProp<ViewStyle>;
  /** Leaves out what was selected of another list: nobody could take it out here. */
  readonly onlyListed?: boolean;
  /** What is being selected, for screen readers: the top bar shows the same title for everything. */
  readonly title?: string;
  /** The record that the choice is about, shown above the rows. */
  readonly heading?: string;
}

interface OneRow {
  readonly multiSelect?: false;
  readonly selectedItem?: Option | null;
  /** Called after the picker has closed. Callers can name the type of their rows: `(region: Unit) => …`. */
  onSelectItem?(choice: Option): void;
}

interface SeveralRows {
  readonly multiSelect: true;
  readonly selectedItem?: readonly Option[] | null;
  onSelectItem?(choice: readonly Option[]): void;
}

type Props = PickerList & (OneRow | SeveralRows);

declare module '@/services/navigation' {
  interface ScreenProps {
    PICKER: Props;
  }
}

function usePicker(props: Props, componentId: string) {
  const { api, params, data, isPaging, preSetDataFunction, customData, defaultItem } = props;
  const { keyOf, labelOf, isSame, matches } = describe(props);
  const [text, onSearch] = useState('');
  const pages = usePages<Path, Option>({
    path: api,
    query: isPaging ? params : { page: undefined, ...params },
    isWhole: !isPaging,
    given: data,
    toRows: preSetDataFunction ?? customData,
    keyOf,
  });
  const { chosen, has, toggle } = useSelection<Option>(props.selectedItem, keyOf);

  const isListed = (one: Option) => pages.rows.some(row => isSame(one, row));
  const choice = props.multiSelect
    ? {
        isChosen: has,
        onPress: toggle,
        finish() {
          back(componentId);
          const isKnown = !(pages.loading || pages.failure);
          props.onSelectItem?.(props.onlyListed && isKnown ? chosen.filter(isListed) : chosen);
        },
      }
    : {
        isChosen: (row: Option) => isSame(props.selectedItem, row),
        onPress(row: Option) {
          back(componentId);
          props.onSelectItem?.(row);
        },
      };
  const isAnswered = pages.rows.length > 0 || !(pages.loading || pages.failure);
  const rows = defaultItem && isAnswered ? [defaultItem, ...pages.rows] : pages.rows;
  return {
    pages: { ...pages, rows: rows.filter(row => matches(row, text)) },
    onSearch,
    labelOf,
    ...choice,
  };
}

/** Rows can bring their own element or a note. */
const contentOf = (row: Option) => readField(row, 'itemComponent') as ReactNode;
const noteOf = (row: Option) => toText(readField(row, 'request_permission_advance'));

/** Fills a form field with one or several rows of a list. */
export default function Picker({ componentId, ...props }: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { pages, onSearch, labelOf, isChosen, onPress, finish } = usePicker(props, componentId);
  return (
    <ChooserModal componentId={componentId} title={formatMessage(Messages.select)} onSave={finish}>
      {props.heading ? (
        <Text role="heading" look="section" style={styles.head}>
          {props.heading}
        </Text>
      ) : null}
      {props.search ? <SearchBox onChangeText={onSearch} style={styles.head} /> : null}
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

const styles = StyleSheet.create({ head: { padding: theme.space.page }, list: { flex: 1 } });
