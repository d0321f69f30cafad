import { textColors, theme } from '@/theme';
import { tickBoxes } from '../html/contentStyles';

/** For the editable area, on top of the styles of its content. */
export const editorStyles = `
html, body { height: 100%; }
main { min-height: 100%; overflow-x: auto; outline: none; caret-color: ${theme.colorPrimary}; }
main > :first-child { margin-top: 0; }
main br { all: revert; }
main.blank::before { content: attr(data-placeholder); position: absolute; color: ${textColors.neutral40}; pointer-events: none; }
main .todo-list > li { position: relative; min-height: 24px; padding-left: 32px; }
main .todo-list > li::before { content: ${tickBoxes.empty}; position: absolute; left: 0; top: 2px; width: 20px; height: 20px; }
main .todo-list > li.ticked::before { content: ${tickBoxes.ticked}; }
`;
