import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/news';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Card, CardLine } from '@/ui/cards/Card';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';

/** One article, which leads to related ones. */
export default function HelpArticlePage({ componentId, data, title }: PropsOf<'FAQ_DETAIL'>) {
  const { formatMessage } = useIntl();
  const detail = useRecord('news/hoxly-faq-detail', { id: data.id });
  return (
    <CardPage componentId={componentId} title={title ?? formatMessage(Messages.system_f_g)}>
      <Loaded load={detail}>
        {({ newsDetail, newsRelated = [] }) =>
          newsDetail ? (
            <Card>
              <Text role="heading" look="section">
                {newsDetail.title}
              </Text>
              <HtmlWebView
                isDynamicHeight
                source={{ html: newsDetail.description ?? '' }}
                style={styles.page}
              />
              {newsRelated.length > 0 && <CardLine />}
              {newsRelated.map(article => (
                <Pressable
                  key={article.id}
                  onPress={() => gotoRoute('FAQ_DETAIL', { data: article, title })}
                  style={styles.link}
                >
                  <Text bold color="primary">
                    {article.title}
                  </Text>
                </Pressable>
              ))}
            </Card>
          ) : (
            <EmptyState emptyLabel={formatMessage(Messages.empty_information)} />
          )
        }
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  // The page has a margin of its own.
  page: { marginHorizontal: -theme.space.page },
  link: { minHeight: theme.touch, justifyContent: 'center' },
});
