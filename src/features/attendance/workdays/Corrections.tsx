/*
 * Shows the requests to correct a shift, together with a retry if loading them failed. The result
 * of `useCorrections` comes in as props, so the parent runs that hook and can use the same result
 * elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/workDays';
import { RequestItem } from '@/subjects/requests/RequestItem';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { FailedLoad } from '@/ui/states/FailedLoad';
import type { useCorrections } from './useCorrections';

/** Until they are known, nobody can ask for another one, so a failure shows here too. */
export function Corrections({ shown, failure, retry }: ReturnType<typeof useCorrections>) {
  const { formatMessage } = useIntl();
  // With neither requests nor a failure the section is left out, heading included.
  if (!shown.length && !failure) return null;
  // A failure doesn't hide requests that are already known: both are drawn. A request that can't
  // be drawn disappears alone, thanks to its own boundary.
  return (
    <Section title={formatMessage(Messages.request_change)}>
      {failure && <FailedLoad isRow error={failure.error} retry={retry} />}
      <View style={styles.requests}>
        {shown.map(request => (
          <ErrorBoundary key={request.id} subject={request} fallback={() => null}>
            <RequestItem inShift item={request} />
          </ErrorBoundary>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ requests: { gap: theme.space.card } });
