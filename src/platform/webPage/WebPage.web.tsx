import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { receive } from './receive';
import type { WebPageProps } from './types';
import { usePage } from './usePage';

export function WebPage({
  ref,
  title,
  onMessage,
  onRestart,
  scrollEnabled = true,
  takesFocus,
  style,
  ...page
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loaded = useRef<string>(undefined);
  const { key, content, rebuild } = usePage(page);
  useImperativeHandle(ref, () => ({
    // The frame has no origin of its own, so no other target is possible.
    send: message => frame.current?.contentWindow?.postMessage(message, '*'),
  }));
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) receive(data, key, onMessage);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  function onLoad() {
    if (takesFocus) frame.current?.focus();
    // Some links are hidden from the page's script, for example in closed shadow trees.
    const wasLeft = loaded.current === key && !page.runsAll;
    loaded.current = key;
    if (!wasLeft) return;
    rebuild();
    onRestart?.();
  }
  return (
    <View style={style}>
      <iframe
        // A new frame for each page: a second page in the same one would add a step to the browser's history.
        key={key}
        ref={frame}
        title={title}
        // Without `allow-same-origin`, the page can use neither the app's storage nor its sign-in.
        sandbox="allow-scripts"
        srcDoc={content}
        onLoad={onLoad}
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, minHeight: 0, border: 0 }}
      />
    </View>
  );
}
