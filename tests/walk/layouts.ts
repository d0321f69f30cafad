/*
 * Describes the screens that the walk opens, each with one string as both its id and its
 * registered name.
 */
import { type Layout, navigation } from '@/platform/navigation';

const layout = (id: string, title: string): Layout => ({ id, name: id, options: { topBar: { title } } });

const edit = () => navigation.mergeOptions('DETAIL', { topBar: { title: 'Edited' } });

/**
 * The spread is shallow, so `detail` replaces the whole `options` and has to repeat its title.
 */
export const layouts = {
  work: layout('WORK', 'Work'),
  tasks: layout('TASKS', 'Tasks'),
  detail: {
    ...layout('DETAIL', 'Detail'),
    options: { topBar: { title: 'Detail', rightButtons: [{ label: 'Edit', onPress: edit }] } },
  },
  question: layout('QUESTION', 'Question'),
  reasons: layout('REASONS', 'Reasons'),
  intro: layout('INTRO', 'Welcome'),
  phone: layout('PHONE', 'Phone number'),
} satisfies Record<string, Layout>;
