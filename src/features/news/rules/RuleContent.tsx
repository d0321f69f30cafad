import { StyleSheet } from 'react-native';
import { getHumanDay } from '@/services/dates/dayLabels';
import { getDecodeUriContent } from '@/services/words/text';
import { theme } from '@/theme';
import { Byline } from '@/ui/cards/Byline';
import { Card } from '@/ui/cards/Card';
import { Cover } from '@/ui/cards/Cover';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { Text } from '@/ui/Text';
import type { CompanyRule } from '../props';

export const RuleContent = ({ rule }: { readonly rule: CompanyRule }) => (
  <Card>
    <Text role="heading" look="section">
      {rule.title}
    </Text>
    <Byline author={rule.created_user_obj} day={rule.created_at && getHumanDay(rule.created_at)} />
    <Cover uri={rule.thumbnail} />
    {rule.summary ? <Text>{rule.summary}</Text> : null}
    {rule.description ? (
      <HtmlWebView
        isDynamicHeight
        source={{ html: getDecodeUriContent(rule.description) }}
        style={styles.page}
      />
    ) : null}
    {rule.files?.length ? <ViewDocument data={rule.files} /> : null}
  </Card>
);

// The page has a margin of its own.
const styles = StyleSheet.create({ page: { marginHorizontal: -theme.space.page } });
