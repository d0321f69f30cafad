import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/country';
import { besideKeyboard } from '@/platform/keyboard/besideKeyboard';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { getAllCountries, getCountriesWithTextSearching } from './countries';

interface Props {
  readonly onDialCodeChange?: (dialCode: string) => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    CHOOSE_COUNTRY: Props;
  }
}

const Letter = ({ title }: { readonly title: string }) => (
  <View style={styles.letter}>
    <Text role="heading" look="note" bold>
      {title}
    </Text>
  </View>
);

/** Selects the country that a phone number belongs to. */
export default function ChooseCountry({
  onDialCodeChange,
  componentId,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const [search, setSearch] = useState('');
  const groups = search ? getCountriesWithTextSearching(search) : getAllCountries();

  function onSelectCountry(dialCode: string) {
    onDialCodeChange?.(dialCode);
    back(componentId);
  }

  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.head_title_choose_country)}>
      <SearchBox onChangeText={setSearch} style={styles.search} />
      <SectionList
        sections={groups.filter(({ data }) => data.length > 0)}
        keyExtractor={({ iso2 }) => iso2}
        initialNumToRender={20}
        {...besideKeyboard}
        renderSectionHeader={({ section }) => <Letter title={section.title} />}
        renderItem={({ item: { name, dialCode } }) => (
          <ListRow
            label={name}
            right={<Text color="primary">+{dialCode}</Text>}
            onPress={() => onSelectCountry(dialCode)}
          />
        )}
        ListEmptyComponent={<EmptyState emptyLabel={formatMessage(Messages.no_country_found)} />}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  search: { padding: theme.space.page },
  letter: {
    justifyContent: 'center',
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.label,
    backgroundColor: theme.background,
  },
});
