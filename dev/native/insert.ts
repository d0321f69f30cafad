import { CodeGenerator } from 'expo/config-plugins';

/** Puts lines below (or with 0 above) the one that the anchor finds; fails when the template has it no more. */
export const insert = (src: string, tag: string, anchor: RegExp, newSrc: string, offset = 1) =>
  CodeGenerator.mergeContents({ src, tag, anchor, newSrc, offset, comment: '//' }).contents;
