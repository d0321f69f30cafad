/*
 * Supplies the navigator with the parts it draws around screens: frame, tab bar, loading state and
 * failure page. The frame settles which system bar insets a screen needs and catches errors thrown
 * while its content renders. Errors caught there and failed loads end in the same problem page,
 * with different texts and ways to recover.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { type Frames, navigation, type ScreenFrameProps } from '@/platform/navigation';
import { theme } from '@/theme';
import { isHomeTab, TabBar } from './bars/TabBar';
import { TopBar } from './bars/TopBar';
import { AppButton } from './buttons/Button';
import { ComponentId } from './ComponentId';
import { IntlProvider, useIntl } from './intl';
import { LowerEdge, useSafeArea } from './safeArea';
import { ErrorBoundary } from './states/ErrorBoundary';
import { GreyLines } from './states/GreyLines';
import { LoadingOverlay } from './states/LoadingOverlay';
import { PageState } from './states/PageState';
import { SETTLED_MS, useReconnection } from './useReconnection';

/** Modals have their own background and margins. Other screens are white, and clear of the system bars. */
function ScreenFrame({ id, name, options, canGoBack, isModal, children }: ScreenFrameProps) {
  const { top, bottom } = useSafeArea();
  // The bar shows unless it is switched off explicitly, so missing options count as visible.
  const hasTopBar = options.topBar?.visible !== false;
  // Each inset is applied once. With a top inset of 44, a plain screen without a top bar gets 44,
  // and one with a top bar gets 0. A modal gets no padding here, but its content can read the
  // lower inset from `LowerEdge`.
  const edges = {
    paddingTop: isModal || hasTopBar ? 0 : top,
    paddingBottom: isModal || isHomeTab(name) ? 0 : bottom,
  };
  // The provider is outside the error boundary because the fallback formats texts too. The top bar
  // is also outside, so it stays when the content breaks.
  return (
    <IntlProvider>
      {hasTopBar && <TopBar {...options.topBar} id={id} canGoBack={canGoBack} isModal={isModal} />}
      <View style={[styles.content, !isModal && styles.background, edges]}>
        <ErrorBoundary
          fallback={retry => <Broken retry={retry} leave={isModal ? navigation.back : undefined} />}
        >
          <ComponentId value={id}>
            <LowerEdge value={isModal ? bottom : 0}>{children}</LowerEdge>
          </ComponentId>
        </ErrorBoundary>
      </View>
    </IntlProvider>
  );
}

/**
 * Without `leave` no close button is drawn; the frame passes it only for modals.
 */
interface Recovery {
  readonly retry: () => void;
  readonly leave?: () => void;
}

function Problem({ title, content, retry, leave }: Recovery & Record<'title' | 'content', MessageEntry>) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.content, styles.background]}>
      <PageState
        isProblem
        title={formatMessage(title)}
        advice={formatMessage(content)}
        button={{ label: formatMessage(Messages.retry), onPress: retry }}
      />
      {leave && <AppButton transparent label={formatMessage(Messages.close)} onPress={leave} />}
    </View>
  );
}

function Failed(recovery: Recovery) {
  // Tries again by itself after a reconnection, besides the button. `Broken` has only the button,
  // as a network that returns doesn't mend a rendering error.
  useReconnection(recovery.retry, SETTLED_MS);
  return (
    <Problem title={Messages.no_network_title} content={Messages.no_network_description} {...recovery} />
  );
}

const Broken = (recovery: Recovery) => (
  <Problem title={Messages.sorry_somethingwrong} content={Messages.something_wrong} {...recovery} />
);

/** What the navigator draws around its screens. */
export const frames: Frames = {
  Screen: ScreenFrame,
  Overlay: IntlProvider,
  TabBar,
  // A whole page that loads gets grey lines, anything else the overlay.
  Loading: ({ isPage }) => (isPage ? <GreyLines /> : <LoadingOverlay />),
  Failed,
};

const styles = StyleSheet.create({
  content: { flex: 1 },
  background: { backgroundColor: theme.white },
});
