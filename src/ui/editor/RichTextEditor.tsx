import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import type { WebPageHandle } from '@/platform/webPage/types';
import { WebPage } from '@/platform/webPage/WebPage';
import { useLoad } from '../useLoad';
import type { Order, Told } from './editing';
import { createEditorPage } from './editorPage';

export interface EditorHandle {
  format(command: Order): void;
}

interface Props {
  readonly editorRef: Ref<EditorHandle>;
  /** A new value restarts the editor. */
  readonly initialContentHTML: string;
  readonly placeholder: string;
  readonly onMessage: (message: Told) => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** The area in which formatted text is typed. It scrolls by itself to keep the caret in sight. */
export function RichTextEditor({ editorRef, onMessage, style, ...start }: Props) {
  const page = useRef<WebPageHandle>(null);
  useImperativeHandle(editorRef, () => ({ format: command => page.current?.send(command) }));
  const { data: fonts } = useLoad(loadFontFaces, '');
  if (fonts === undefined) return null;
  return (
    <WebPage
      ref={page}
      takesFocus
      title={start.placeholder}
      {...createEditorPage({ fonts, ...start })}
      onMessage={message => onMessage(message as Told)}
      style={style}
    />
  );
}
