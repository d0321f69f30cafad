/*
 * Asks how the user heard of the service, with one tile for each entry of the `heardAbout` table,
 * in the order of that table. Several can be chosen at once: a press passes the changed list of
 * keys to `change`.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/companySetup';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { toggle } from '@/ui/lists/toggle';
import { Text } from '@/ui/Text';
import { ChoiceTile } from '../ChoiceTile';
import type { PageProps } from './CompanyPage';
import { heardAbout, keysOf } from './options';

export function HeardAboutPage({ answers, change }: PageProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <Text>{formatMessage(Messages.how_did_hear_hoxly)}</Text>
      <View style={styles.cards}>
        {keysOf(heardAbout).map(key => {
          // The answers hold the key and not the label; `toBody` looks the label up again when the
          // form is sent.
          const { label, Icon } = heardAbout[key];
          return (
            <ChoiceTile
              key={key}
              label={formatMessage(label)}
              isChosen={answers.heard.includes(key)}
              onPress={() => change({ heard: toggle(answers.heard, key) })}
              style={styles.card}
            >
              <Icon diff={10} />
              <Text look="note" align="center">
                {formatMessage(label)}
              </Text>
            </ChoiceTile>
          );
        })}
      </View>
    </>
  );
}

/**
 * Two cards of 45% leave room for the gap, and a third doesn't fit beside them.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  card: { flexBasis: '45%', flexGrow: 1 },
});
