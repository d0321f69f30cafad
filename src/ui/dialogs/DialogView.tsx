import { useEffect } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { Messages } from '@/messages/common';
import { described } from '@/platform/screenReader/described';
import { useIntl } from '../intl';

export interface DialogViewProps extends Pick<ViewProps, 'style' | 'children'> {
  readonly role?: 'dialog' | 'alertdialog';
  /** For screen readers. */
  readonly label?: string;
  /** What they also read when it opens. */
  readonly content?: { readonly id: string; readonly text: string };
}

/** What screen readers know as a dialog, and stay in. */
export function DialogView({ role = 'dialog', label, content, ...view }: DialogViewProps) {
  const { formatMessage } = useIntl();
  const name = label ?? formatMessage(Messages.select);
  const text = [name, content?.text].filter(Boolean).join('\n');
  useEffect(() => {
    // Browsers and iPhones tell by themselves that one has opened.
    if (Platform.OS === 'android') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return <View role={role} aria-modal aria-label={name} {...(content && described(content.id))} {...view} />;
}
