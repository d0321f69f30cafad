/*
 * Shows an HTML string or a fetched address in a web page view. `useHtml` prepares the document,
 * and a script in the page reports the height of its content, which comes back through
 * `onMessage`. That height removes the placeholder and, on request, sizes the view.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { callInPage } from '@/platform/webPage/page';
import type { WebPageProps } from '@/platform/webPage/types';
import { WebPage } from '@/platform/webPage/WebPage';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { FailedLoad } from '../states/FailedLoad';
import { GreyLines } from '../states/GreyLines';
import { showText } from './showText';
import { tellHeight } from './tellHeight';
import { type HtmlSource, useHtml } from './useHtml';

interface Props extends Pick<WebPageProps, 'onVisit'> {
  readonly source: HtmlSource;
  /** As tall as its content, for use within a screen that scrolls. */
  readonly isDynamicHeight?: boolean;
  /**
   * In pixels; `createHead` takes 16 if it is left out.
   */
  readonly fontSize?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/**
 * `showText` calls `tellHeight` last, so the tables are already in their scrolling boxes when the
 * height is first measured.
 */
const script = callInPage(showText, tellHeight);

/** The padding around the body, and a little more. */
const AROUND = 50;

/** Shows HTML from the service or from a URL, isolated from the app. */
export function HtmlWebView({ source, isDynamicHeight = false, fontSize, onVisit, style }: Props) {
  const { formatMessage } = useIntl();
  // Undefined until the page has first reported, which keeps the grey lines over it. This holds
  // for views of a fixed height as well.
  const [height, setHeight] = useState<number>();
  const { html, error, retry } = useHtml(source, fontSize);
  if (error) return <FailedLoad error={error} retry={retry} />;
  // With a dynamic height the view starts at 50 + 50 = 100, and a report of 400 makes it 450. The
  // page inside doesn't scroll then, so a view that is too short would cut off its content.
  return (
    <View
      style={[styles.view, isDynamicHeight ? { height: (height ?? AROUND) + AROUND } : styles.all, style]}
    >
      {html !== undefined && (
        <WebPage
          title={formatMessage(Messages.content)}
          html={html}
          script={script}
          runsAll={'url' in source}
          followsLinks={!isDynamicHeight}
          onVisit={onVisit}
          scrollEnabled={!isDynamicHeight}
          onMessage={message => typeof message === 'number' && setHeight(message)}
          style={styles.all}
        />
      )}
      {height === undefined && <GreyLines style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  view: { backgroundColor: theme.white, overflow: 'hidden' },
});
