import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { buildPage } from './page';
import { openLink, receive } from './receive';
import type { WebPageProps } from './types';

/** Called for every change of the address, including forms and pages that redirect by themselves. */
const mayLoad =
  (followsLinks?: boolean) =>
  ({ url, isTopFrame }: ShouldStartLoadRequest) => {
    if (url.startsWith('about:')) return true;
    if (!/^https?:/i.test(url)) return false;
    if (followsLinks || !isTopFrame) return true;
    openLink(url);
    return false;
  };

export function WebPage({
  ref,
  title,
  onMessage,
  followsLinks,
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
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={{ html: buildPage(page, followsLinks) }}
      // The library itself would open all addresses that are not in this list, even phone numbers.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad(followsLinks)}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data, onMessage)}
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
