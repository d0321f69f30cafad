import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import type { WebPageHandle } from '@/platform/webPage/types';
import { WebPage } from '@/platform/webPage/WebPage';
import { useLoad } from '../useLoad';
import type { Order, Told } from './editing';
import { createEditorPage } from './editorPage';

export interface EditorHandle {
  format(order: Order): void;
}

interface Props {
  readonly editorRef: Ref<EditorHandle>;
  /** Another one starts the editing anew. */
  readonly initialContentHTML: string;
  readonly placeholder: string;
  readonly onTell: (told: Told) => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** The surface on which formatted text is typed. It scrolls by itself, so that the caret stays in sight. */
export function RichTextEditor({ editorRef, onTell, style, ...start }: Props) {
  const page = useRef<WebPageHandle>(null);
  useImperativeHandle(editorRef, () => ({ format: order => page.current?.send(order) }));
  const { data: fonts } = useLoad(loadFontFaces, '');
  if (fonts === undefined) return null;
  return (
    <WebPage
      ref={page}
      title={start.placeholder}
      {...createEditorPage({ fonts, ...start })}
      onMessage={message => onTell(message as Told)}
      style={style}
    />
  );
}
