import type { TextInputProps } from 'react-native';

/** For texts that are formatted while they are typed: the caret stays where it is, counted from the end. */
export type KeepCaret = Pick<TextInputProps, 'onChange'>;

/** For a text that changes when its field gets the focus: if all of it was selected, it is so again. */
export type KeepSelected = NonNullable<TextInputProps['onFocus']>;
