import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/country';
import { besideKeyboard } from '@/platform/keyboard/besideKeyboard';
import { back } from '@/services/navigation';
import { getAllCountries, getCountriesWithTextSearching } from '@/services/words/countries';
import type { Country } from '@/state/countries';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { Pressable } from '@/ui/buttons/Pressable';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';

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

const CountryRow = ({ name, dialCode, onPress }: Country & { readonly onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.row}>
    <Text color="secondary" style={styles.name}>
      {name}
    </Text>
    <Text bold color="primary">
      +{dialCode}
    </Text>
  </Pressable>
);

/** Selects the country that a phone number belongs to. */
export default function ChooseCountry({
  onDialCodeChange,
  componentId,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  useTopBar(componentId, { title: formatMessage(Messages.head_title_choose_country) });
  const [search, setSearch] = useState('');
  const groups = search ? getCountriesWithTextSearching(search) : getAllCountries();

  function onSelectCountry(dialCode: string) {
    onDialCodeChange?.(dialCode);
    back(componentId);
  }

  return (
    <>
      <SearchBox onChangeText={setSearch} style={styles.search} />
      <SectionList
        sections={groups.filter(({ data }) => data.length > 0)}
        keyExtractor={({ iso2 }) => iso2}
        initialNumToRender={20}
        {...besideKeyboard}
        renderSectionHeader={({ section }) => <Letter title={section.title} />}
        renderItem={({ item }) => <CountryRow {...item} onPress={() => onSelectCountry(item.dialCode)} />}
        ListEmptyComponent={<EmptyState emptyLabel={formatMessage(Messages.no_country_found)} />}
      />
    </>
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
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingVertical: theme.space.card,
    paddingHorizontal: theme.space.page,
  },
  name: { flex: 1 },
});
