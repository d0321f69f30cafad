import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHumanDay } from '@/services/dates/dayLabels';
import type { StoredFile } from '@/services/files/attachment';
import { theme } from '@/theme';
import { Byline } from '@/ui/cards/Byline';
import { Card } from '@/ui/cards/Card';
import { Cover } from '@/ui/cards/Cover';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { readHtml } from './readHtml';

interface Props {
  readonly title?: string;
  /** Beside the title. */
  readonly mark?: ReactNode;
  readonly author?: Parameters<typeof Byline>[0]['author'];
  readonly createdAt?: string;
  readonly cover?: string;
  readonly summary?: string;
  /** HTML, which may be percent-encoded. */
  readonly content?: string;
  readonly files?: readonly StoredFile[];
  /** Below everything else. */
  readonly children?: ReactNode;
}

/** Something that the company tells its people. */
export function Article(props: Props) {
  const { title, mark, author, createdAt, cover, summary, content, files, children } = props;
  const today = useToday();
  return (
    <Card>
      <View style={styles.head}>
        <Text role="heading" look="section" style={styles.title}>
          {title}
        </Text>
        {mark}
      </View>
      <Byline author={author} day={createdAt && getHumanDay(createdAt, today)} />
      <Cover uri={cover} />
      {summary ? <Text>{summary}</Text> : null}
      {content ? (
        <HtmlWebView isDynamicHeight source={{ html: readHtml(content) }} style={styles.page} />
      ) : null}
      {files?.length ? <ViewDocument data={files} /> : null}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: theme.space.label },
  title: { flex: 1 },
  // The page has a margin of its own.
  page: { marginHorizontal: -theme.space.page },
});
