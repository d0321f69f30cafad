import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { useRecord } from '@/records/useRecord';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';

interface Props {
  readonly componentId: string;
  readonly path: 'news/hoxly-faq' | 'news/hoxly-user-guide';
  readonly title: MessageEntry;
}

/** The articles about the app itself, by category. */
export default function HelpArticles({ componentId, path, title }: Props) {
  const { formatMessage } = useIntl();
  const groups = useRecord(path);
  const name = formatMessage(title);
  const data = groups.data && Object.values(groups.data).filter(group => group.news?.length);
  return (
    <CardPage componentId={componentId} title={name}>
      <Loaded isList load={{ ...groups, data }}>
        {shown =>
          shown.map(({ cat, news = [] }, at) => (
            <View key={at} style={styles.group}>
              {cat?.name ? <SectionTitle title={cat.name} /> : null}
              <View style={styles.card}>
                {news.map(article => (
                  <ListRow
                    key={article.id}
                    label={article.title}
                    onPress={() => gotoRoute('FAQ_DETAIL', { data: article, title: name })}
                  />
                ))}
              </View>
            </View>
          ))
        }
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  group: { gap: theme.space.label },
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
});
