import { texts } from './catalogue';

export const Messages = texts({
  system_language: ['Language', 'Ngôn ngữ'],
});
