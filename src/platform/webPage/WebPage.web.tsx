import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { buildPage } from './page';
import { receive } from './receive';
import type { WebPageProps } from './types';

export function WebPage({ ref, title, onMessage, scrollEnabled = true, style, ...page }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // Its origin is none: no other target would do.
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
        // Another page in the same frame would be a step in the browser's history.
        key={content}
        ref={frame}
        title={title}
        // Without its own origin it has neither the app's storage nor its sign-in.
        sandbox="allow-scripts"
        srcDoc={content}
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, minHeight: 0, border: 0 }}
      />
    </View>
  );
}
