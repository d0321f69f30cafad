/*
 * Lists the entries of the `purposes` table as rows of picture, title and description, of which
 * several can be chosen. The chosen keys live in the caller's answers, and a press passes a
 * changed list to `change`. While none is chosen, an error stands below the rows.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/companySetup';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { toggle } from '@/ui/lists/toggle';
import { Text } from '@/ui/Text';
import { ChoiceTile } from '../ChoiceTile';
import type { PageProps } from './CompanyPage';
import { keysOf, purposes } from './options';

/**
 * The page just shows the error; whether the user may go on without a purpose is decided outside
 * it.
 */
export function PurposesPage({ answers, change }: PageProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      {keysOf(purposes).map(key => {
        const { title, description, Picture } = purposes[key];
        return (
          <ChoiceTile
            key={key}
            label={formatMessage(title)}
            isChosen={answers.purposes.includes(key)}
            onPress={() => change({ purposes: toggle(answers.purposes, key) })}
            style={styles.row}
          >
            <View style={styles.picture}>
              <Picture />
            </View>
            <View style={styles.texts}>
              <Text bold color="secondary">
                {formatMessage(title)}
              </Text>
              <Text look="note">{formatMessage(description)}</Text>
            </View>
          </ChoiceTile>
        );
      })}
      {answers.purposes.length === 0 && (
        <Text role="alert" look="note" color="error">
          {formatMessage(Messages.pls_enter_purpose_choose_Hoxly)}
        </Text>
      )}
    </>
  );
}

/**
 * The fixed width of the picture makes the texts of all rows start at the same place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.card },
  picture: { width: 60, alignItems: 'center' },
  texts: { flex: 1 },
});
