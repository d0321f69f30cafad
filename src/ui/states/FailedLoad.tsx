import { StyleSheet, View } from 'react-native';
import { NoDataIllustration } from '@/icons/emptyStates';
import { Messages } from '@/messages/common';
import { explainFailure } from '@/services/notices/failures';
import { theme } from '@/theme';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { SETTLED_MS, useReconnection } from '../useReconnection';
import { PageState } from './PageState';

interface Props {
  readonly error: unknown;
  readonly retry: () => void;
  /** What was loaded before still shows, so this is a row and not a page. */
  readonly isRow?: boolean;
}

/** Shown instead of content that could not be loaded. Tries again by itself once the network is back. */
export function FailedLoad({ error, retry, isRow }: Props) {
  const { formatMessage } = useIntl();
  useReconnection(retry, SETTLED_MS);
  const label = formatMessage(Messages.retry);
  const advice = explainFailure(error);
  if (isRow)
    return (
      <View role="alert" style={styles.row}>
        <Text look="note" style={styles.text}>
          {advice}
        </Text>
        <AppButton transparent label={label} onPress={retry} />
      </View>
    );
  return (
    <PageState
      isProblem
      drawing={<NoDataIllustration />}
      title={formatMessage(Messages.sorry_somethingwrong)}
      advice={advice}
      button={{ label, onPress: retry }}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.card,
  },
  text: { flex: 1 },
});
