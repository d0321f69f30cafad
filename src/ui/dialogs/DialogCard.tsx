/*
 * Lays out a dialog: picture, title, content and note in a `ScrollPart`, and the buttons below it,
 * outside that part. Plain text gets the card's own look, while other nodes are drawn as they are.
 * The same texts also go to `DialogHolder` as the label and the content of the dialog.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalErrorIllustration, ModalSuccessIllustration, ModalWarningIllustration } from '@/icons/dialogs';
import { theme } from '@/theme';
import { Text } from '../Text';
import { DialogHolder } from './DialogHolder';
import { ScrollPart } from './ScrollPart';

/**
 * The keys are also the values that `modalType` allows.
 */
const emblems = {
  success: <ModalSuccessIllustration />,
  error: <ModalErrorIllustration />,
  warning: <ModalWarningIllustration />,
  none: undefined,
  '': undefined,
};

/** In lower windows, it would push the question out of sight. */
const ROOM_FOR_EMBLEM = 480;

export interface DialogProps {
  readonly modalType?: keyof typeof emblems;
  readonly title?: ReactNode;
  readonly content?: ReactNode;
  /** In small letters below the content. */
  readonly note?: string;
}

/**
 * An empty string doesn't count, so it gets no heading and never becomes the label.
 */
const isText = (value: ReactNode): value is string => typeof value === 'string' && value !== '';

/** The card that all dialogs share: a picture for its type, a title, the content and the buttons. */
export function DialogCard({
  modalType = '',
  title,
  content,
  note,
  children,
}: DialogProps & { readonly children?: ReactNode }) {
  // False in a window of 480 or lower, and undefined for a type without a picture; React draws
  // neither.
  const emblem = useWindowDimensions().height > ROOM_FOR_EMBLEM && emblems[modalType];
  const id = useId();
  // Content and note each take a line; content that is an element is left out.
  const text = [content, note].filter(isText).join('\n');
  // Without a title in text, the label falls back to the content, which is then not passed a
  // second time.
  return (
    <DialogHolder
      role="alertdialog"
      label={[title, content].find(isText)}
      content={isText(title) ? { id, text } : undefined}
      style={styles.card}
    >
      <ScrollPart style={styles.content}>
        {emblem && <View style={styles.emblem}>{emblem}</View>}
        {isText(title) ? (
          <Text role="heading" look="title" align="center">
            {title}
          </Text>
        ) : (
          title
        )}
        {content || note ? (
          <View id={id} style={styles.texts}>
            {isText(content) ? <Text align="center">{content}</Text> : content}
            {isText(note) && (
              <Text look="note" align="center">
                {note}
              </Text>
            )}
          </View>
        ) : null}
      </ScrollPart>
      {children ? <View style={styles.footer}>{children}</View> : null}
    </DialogHolder>
  );
}

/**
 * `card` pads only above and below. The content and the footer bring their own sides, so the
 * scrolling part spans the card's full width.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: theme.space.section },
  content: { gap: theme.space.card, paddingHorizontal: theme.space.section },
  texts: { gap: theme.space.card },
  emblem: { alignItems: 'center' },
  footer: { paddingTop: theme.space.section, paddingHorizontal: theme.space.section },
});
