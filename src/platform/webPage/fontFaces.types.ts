/**
 * The style rules that bring the app's typeface to a page. They contain the font files, because a page with
 * another origin than the app's may not fetch them.
 */
export type LoadFontFaces = () => Promise<string>;
