import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { config } from '../config';
import { openLink, receive } from './receive';
import type { WebPageProps } from './types';
import { usePage } from './usePage';

/** YouTube plays no film on a page without an address. For apps it wants one that is made of their id. */
const ADDRESS = `https://${config.APP_ID.toLowerCase()}/`;
const isElsewhere = (url: string) => /^http/i.test(url) && url !== ADDRESS;

/** Called for every change of the address, including forms and pages that redirect by themselves. */
const mayLoad =
  (followsLinks?: boolean) =>
  ({ url, isTopFrame }: ShouldStartLoadRequest) => {
    if (url.startsWith('about:') || url === ADDRESS) return true;
    // Below that address there is nothing: such a link names no site.
    if (!/^https?:/i.test(url) || url.startsWith(ADDRESS)) return false;
    // Android only asks for the page itself, and doesn't say so.
    if (followsLinks || isTopFrame === false) return true;
    openLink(url);
    return false;
  };

export function WebPage({
  ref,
  title,
  onMessage,
  onRestart,
  followsLinks,
  onVisit,
  scrollEnabled,
  style,
  ...page
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    send: message =>
      view.current?.injectJavaScript(
        `dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(message)} })); true`,
      ),
  }));
  const { key, content, rebuild } = usePage(page, followsLinks);
  const restart = () => {
    rebuild();
    onRestart?.();
  };
  return (
    <WebView
      // A view whose process has ended can't be used again.
      key={key}
      ref={view}
      accessibilityLabel={title}
      source={{ html: content, baseUrl: ADDRESS }}
      // The library itself would open all addresses that are not in this list, even phone numbers.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad(followsLinks)}
      // When the app is busy, Android doesn't wait for the answer to the question above.
      onLoadStart={({ nativeEvent }) => !followsLinks && isElsewhere(nativeEvent.url) && restart()}
      onNavigationStateChange={({ url }) => onVisit?.(isElsewhere(url) ? url : undefined)}
      // Phones end the processes of pages when they need memory.
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data, key, onMessage)}
      cacheEnabled={false}
      thirdPartyCookiesEnabled={false}
      androidLayerType="hardware"
      automaticallyAdjustContentInsets={false}
      keyboardDisplayRequiresUserAction={false}
      showsVerticalScrollIndicator={false}
      scrollEnabled={scrollEnabled}
      textZoom={100}
      style={style}
    />
  );
}
