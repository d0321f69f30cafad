import type { TextInputProps } from 'react-native';

/** For texts that are formatted while they are typed: the caret stays where it is, counted from the end. */
export type KeepCaret = Pick<TextInputProps, 'onChange'>;
