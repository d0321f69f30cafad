/** The style rules that bring the app's typeface to a page: its address is not the app's, and fonts are fetched only for that. */
export type LoadFontFaces = () => Promise<string>;
