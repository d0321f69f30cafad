/*
 * Shows the editing page and passes messages both ways. Commands go in through the handle in
 * `editorRef`; what the page tells goes through `hear`, which puts the pictures back into the text
 * before the parent gets it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import type { WebPageHandle } from '@/platform/webPage/types';
import { WebPage } from '@/platform/webPage/WebPage';
import { useLoad } from '@/records/useLoad';
import { noteUse } from '@/services/device/use';
import type { Order, Told } from './editing';
import { createEditorPage } from './editorPage';
import { fillIn } from './pictures';

export interface EditorHandle {
  format(command: Order): void;
}

interface Props {
  readonly editorRef: Ref<EditorHandle>;
  /** Later values are ignored. */
  readonly initialContentHTML: string;
  readonly placeholder: string;
  readonly onMessage: (message: Told) => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** The area in which formatted text is typed. It scrolls by itself to keep the caret in sight. */
export function RichTextEditor({ editorRef, initialContentHTML, placeholder, onMessage, style }: Props) {
  const page = useRef<WebPageHandle>(null);
  // Addresses by picture number. A number told again replaces the earlier address.
  const pictures = useRef<Record<string, string>>({});
  // Follows each change without a render, whereas `start` changes only when the page restarts.
  // Typing therefore never alters the source of the running page.
  const latest = useRef(initialContentHTML);
  const [start, setStart] = useState(initialContentHTML);
  useImperativeHandle(editorRef, () => ({ format: command => page.current?.send(command) }));
  const { data: fonts } = useLoad(loadFontFaces, '');
  // An empty string counts as loaded. The hooks stand above this, since their order must stay the
  // same in each render.
  if (fonts === undefined) return null;

  // An emptied text arrives as '', so `html` is compared with undefined.
  function hear({ picture, html, ...told }: Told) {
    noteUse();
    if (picture) pictures.current[picture.number] = picture.address;
    else if (html === undefined) onMessage(told);
    else {
      latest.current = fillIn(html, pictures.current);
      onMessage({ html: latest.current });
    }
  }
  return (
    <WebPage
      ref={page}
      takesFocus
      title={placeholder}
      {...createEditorPage({ fonts, initialContentHTML: start, placeholder })}
      onMessage={message => hear(message as Told)}
      onRestart={() => setStart(latest.current)}
      style={style}
    />
  );
}
