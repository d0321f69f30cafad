import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/help';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Site } from '@/ui/html/Site';
import { useIntl } from '@/ui/intl';
import { Pager, usePager } from '@/ui/Pager';
import { Page } from '@/ui/pages/Page';
import { Loaded } from '@/ui/states/Loaded';

const Dots = ({ count, shown }: { readonly count: number; readonly shown: number }) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count }, (_, at) => (
      <View key={at} style={[styles.dot, at === shown && styles.current]} />
    ))}
  </View>
);

/** The pages that introduce the app to somebody with this user's role. */
export default function DemoHelp({ componentId }: PropsOf<'DEMO_HELP_MODAL'>) {
  const { formatMessage } = useIntl();
  const client_role = useSelector(selectors.getUserOrganization)?.client_role;
  const pages = useRecord('meta/popup-demo', { client_role });
  const pager = usePager();
  return (
    <Page componentId={componentId} title={formatMessage(Messages.user_guide)}>
      <Loaded isList load={pages}>
        {urls => (
          <>
            <Pager
              hasKeys
              pager={pager}
              count={urls.length}
              renderPage={at => <Site url={urls[at] ?? ''} />}
            />
            <Dots count={urls.length} shown={pager.shown} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: theme.space.label,
    padding: theme.space.page,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
  current: { backgroundColor: theme.colorPrimary },
});
