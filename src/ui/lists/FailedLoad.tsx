import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { explainFailure } from '@/services/notices/failures';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly error: unknown;
  readonly retry: () => void;
}

/** Shown instead of content that could not be loaded. */
export function FailedLoad({ error, retry }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="alert" style={styles.place}>
      <Text weight="medium" color="secondary" align="center">
        {formatMessage(Messages.sorry_somethingwrong)}
      </Text>
      <Text size={14} color="neutral60" align="center">
        {explainFailure(error)}
      </Text>
      <AppButton bordered label={formatMessage(Messages.retry)} onPress={retry} style={styles.retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 4, padding: 24 },
  retry: { marginTop: 8 },
});
