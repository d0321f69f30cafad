import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { buildPage } from './page';
import { receive } from './receive';
import type { WebPageProps } from './types';

export function WebPage({
  ref,
  title,
  onMessage,
  scrollEnabled = true,
  takesFocus,
  style,
  ...page
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // The frame has no origin of its own, so no other target is possible.
    send: message => frame.current?.contentWindow?.postMessage(message, '*'),
  }));
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) receive(data, onMessage);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  const content = buildPage(page);
  return (
    <View style={style}>
      <iframe
        // A new frame for each page: a second page in the same one would add a step to the browser's history.
        key={content}
        ref={frame}
        title={title}
        // Without `allow-same-origin`, the page can use neither the app's storage nor its sign-in.
        sandbox="allow-scripts"
        srcDoc={content}
        onLoad={() => takesFocus && frame.current?.focus()}
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, minHeight: 0, border: 0 }}
      />
    </View>
  );
}
