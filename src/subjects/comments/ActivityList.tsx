import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, useWindowDimensions } from 'react-native';
import type { Pages } from '@/records/usePages';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { Discussion } from '@/ui/pages/discussion';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { GreyLines } from '@/ui/states/GreyLines';
import { ActivityEntry } from './ActivityEntry';
import { CommentEntry } from './CommentEntry';
import type { Comment } from './comment';

/**
 * The discussion and the history of a record, at the end of its page. The page loads more of it as one scrolls:
 * `<CardPage onEnd={activities.more}>`.
 */
export function ActivityList({ activities }: { readonly activities: Pages<Comment> }) {
  const { place } = useContext(Discussion);
  const { rows, loading, failure, keyOf, retry, more } = activities;
  const window = useWindowDimensions();
  /** Too short a page can't be scrolled. */
  const isShort = useRef(false);
  const fill = useEffectEvent(() => (isShort.current || !rows.length) && more());
  // What has come may hold nothing that shows here, and then changes no layout.
  useEffect(() => void fill(), [loading]);
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { y, height } = nativeEvent.layout;
    place(y);
    isShort.current = y + height < window.height;
    if (isShort.current) more();
  }
  if (rows.length === 0 && !loading && !failure) return null;
  return (
    <Card onLayout={onLayout} style={styles.list}>
      {rows.map(comment => {
        const Entry = comment.type === 'comment' ? CommentEntry : ActivityEntry;
        return <Entry key={keyOf(comment)} comment={comment} />;
      })}
      {failure && <FailedLoad isRow error={failure.error} retry={retry} />}
      {loading === 'first' && rows.length === 0 && <GreyLines texts={2} style={styles.wait} />}
      {loading === 'more' && <ActivityIndicator color={theme.colorPrimary} />}
    </Card>
  );
}

const styles = StyleSheet.create({ list: { gap: theme.space.page }, wait: { padding: 0 } });
