/*
 * Builds the source of the editor's page: a head with fonts and styles, and a script that starts
 * editing with the given text.
 */
import { callInPage, type PageSource } from '@/platform/webPage/page';
import { replaceLineFeeds } from '../html/lineFeeds';
import { createHead } from '../html/page';
import { clean } from './clean';
import { startEditing } from './editing';
import { editorStyles } from './editorStyles';
import { createFormats } from './formats';
import { startPasting } from './pasting';
import { createPictures } from './pictures';
import { createTickBoxes } from './tickBoxes';

interface Start {
  /** The result of `loadFontFaces`. */
  readonly fonts: string;
  readonly initialContentHTML: string;
  readonly placeholder: string;
}

/**
 * The helpers are handed over as arguments because `startEditing` runs in the page. Their order
 * must match its parameters after the bridge.
 */
export const createEditorPage = ({ fonts, initialContentHTML, placeholder }: Start): PageSource => ({
  html: createHead({ fonts, styles: editorStyles }),
  script: callInPage(startEditing, clean, createFormats, createTickBoxes, createPictures, startPasting, {
    html: replaceLineFeeds(initialContentHTML, '<br/>'),
    label: placeholder,
  }),
});
