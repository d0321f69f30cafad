/*
 * Puts together, once as the module loads, the style sheet for HTML content. Colours from the
 * theme, generated classes for markers and pens, and drawings of tick boxes are filled into one
 * template. `createHead` places the result after the font faces and its own `html` rule, whose
 * font size is the base for the headings: at 16px an `h1` of 1.5em is 24px. Order matters within
 * the template, since of two equally specific rules the later one wins.
 */
import { theme } from '@/theme';

/**
 * Each key becomes the end of a class name, as in `marker-yellow`. Renaming one leaves the stored
 * texts that use the class without their background.
 */
const marks = {
  yellow: '#FFF0A6',
  green: '#C8F1DA',
  pink: '#FBD0DC',
  blue: '#CFE0FD',
} as const;

/**
 * Pens colour the letters instead of what is behind them. Their rule also clears the background,
 * because browsers paint a `mark` element yellow by default.
 */
const pens = { red: theme.colorError, green: theme.colorActive } as const;

/**
 * Turns each entry into one line of CSS. For `yellow` in `marks` that is `.marker-yellow {
 * background: #FFF0A6; }`, so a new colour needs only a new entry.
 */
const rules = (colors: Readonly<Record<string, string>>, toRule: (name: string, color: string) => string) =>
  Object.entries(colors)
    .map(([name, color]) => toRule(name, color))
    .join('\n');

/**
 * Wraps shapes in an SVG and makes it a CSS `url()` value, so that no image has to be fetched.
 * Encoding is needed twice over: a bare `#` of a colour would start the fragment of the URL, and a
 * double quote would end the CSS string. They become `%23` and `%22`.
 */
const drawn = (shapes: string) =>
  `url("data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20">${shapes}</svg>`)}")`;

/**
 * The style sheet removes the browser's own look from the inputs, so these drawings are all that
 * shows of a tick box. The boxes are 20px wide, like the view box, which makes one unit one pixel.
 * Shapes have to stay within 0 to 20 with their stroke: the empty box ends at 1.5 + 17 + 0.9 =
 * 19.4.
 */
export const tickBoxes = {
  empty: drawn(
    `<rect x="1.5" y="1.5" width="17" height="17" rx="5" fill="white" stroke="${theme.colorSecondaryLight}" stroke-width="1.8"/>`,
  ),
  ticked: drawn(
    `<rect x="1" y="1" width="18" height="18" rx="5" fill="${theme.colorPrimary}"/><path d="M5.5 10.3l3.1 3 6-6.4" fill="none" stroke="white" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
} as const;

/**
 * The styles that stored texts rely on. Their classes come from the editors in which the texts were written,
 * in the app and on the website.
 */
export const contentStyles = `
html { box-sizing: border-box; font-family: Mulish, system-ui, sans-serif; line-height: 1.5;
  color: ${theme.colorSecondary}; background: ${theme.white}; -webkit-text-size-adjust: 100%; }
/* Contains the margins of the content, so that its measured height is complete. */
body { display: flow-root; margin: 0; overflow-wrap: anywhere; }
body > :first-child { margin-top: 0; }
b, strong, h1, h2, h3, h4, h5, h6, th { font-weight: 600; }
h2, strong { color: ${theme.colorSecondary}; }
h1, h2, h3, h4 { line-height: 1.3; margin: 0.8em 0 0.4em; }
h1 { font-size: 1.5em; } h2 { font-size: 1.35em; } h3 { font-size: 1.2em; } h4 { font-size: 1.1em; }
p { margin: 0.5em 0; }
a { color: ${theme.colorPrimary}; }
br { display: block; content: ''; margin: 5px 0; }
img { width: 100%; height: auto; }
hr { margin: 1em 0; border: 0 solid transparent; }
hr.line { height: 1px; background: ${theme.colorNeutral20}; }
table { width: 100% !important; border-collapse: collapse; }
table, th, td { border: 1px solid black; }
/* A column is as wide as its longest word, unless that is too wide to be read. */
th, td { max-width: 60vw; padding: 6px 8px; vertical-align: top; overflow-wrap: break-word; }
ul, ol { margin: 0.5em 0; padding-left: 1.6em; }
blockquote { margin: 0.8em 0; padding: 2px 0 2px 14px; border-left: 4px solid ${theme.colorPrimary40}; }
code { padding: 0.1em 0.3em; border-radius: 4px; background: ${theme.colorNeutral10}; }
pre { margin: 0.8em 0; padding: 10px 12px; border-radius: 8px; white-space: pre-wrap;
  font: 0.9em/1.5 ui-monospace, Menlo, monospace; background: ${theme.background}; }
pre code { padding: 0; background: none; }

#wrapper { width: 100% !important; height: 80px !important; margin-bottom: 10px; padding-left: 10px; }
.twoColumn { float: left; width: 25%; }
.twoColumn img { height: 80px !important; }
.twoColumn1 { float: left; width: 70%; }
p.sumary { font-weight: 600; }
div.news-content { padding: 0 ${theme.space.page}px; }
.numOfLine { display: -webkit-box; overflow: hidden; -webkit-box-orient: vertical; -webkit-line-clamp: 3; line-height: 1.3; }

.todo-list { padding-left: 0; list-style: none; }
.todo-list .todo-list { padding-left: 1.6em; }
.todo-list li { margin: 0.3em 0; }
.todo-list input { appearance: none; width: 20px; height: 20px; margin: 0 12px 0 0; vertical-align: -4px;
  background: ${tickBoxes.empty}; }
.todo-list input:checked { background: ${tickBoxes.ticked}; }
.todo-list__label__description { vertical-align: baseline; }

.image { display: table; clear: both; margin: 0.9em auto; text-align: center; }
.image img { display: block; margin: 0 auto; }
.image-inline { display: inline-flex; max-width: 100%; }
.image > figcaption, .table > figcaption { padding: 0.6em; font-size: 0.75em; text-align: center; background: ${theme.background}; }
.image_resized { display: block; box-sizing: border-box; max-width: 100%; }
.image-style-side, .image-style-align-right { float: right; margin-left: 1.5em; }
.image-style-side { max-width: 50%; }
.image-style-align-left { float: left; margin-right: 1.5em; }
.image-style-align-center, .image-style-block-align-center { margin-right: auto; margin-left: auto; }
.image-style-block-align-left { margin-left: 0; }
.image-style-block-align-right { margin-right: 0; }

.text-tiny { font-size: 0.7em; } .text-small { font-size: 0.85em; }
.text-big { font-size: 1.4em; } .text-huge { font-size: 1.8em; }
${rules(marks, (name, color) => `.marker-${name} { background: ${color}; }`)}
${rules(pens, (name, color) => `.pen-${name} { color: ${color}; background: none; }`)}
.mention { padding: 0 2px; border-radius: 4px; color: ${theme.colorPrimary}; background: ${theme.colorPrimary20}; }
.media { clear: both; margin: 0.9em 0; }
.media iframe { width: 100%; border: 0; aspect-ratio: 16 / 9; }
.table { margin: 0.9em auto; }
.page-break { clear: both; margin: 1em 0; border-top: 2px dashed ${theme.colorNeutral20}; }
.page-break__label { display: none; }

.ck-content table, .ck-content th, .ck-content td { border: 0; }
.ck-content hr { height: 2px; background: ${theme.colorNeutral20}; }
.ck-content img.signature { width: 120px; }
.ck-content p { margin-top: 0; }
`;
