import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPadlock } from '@/icons/reports';
import { IconArrowDown } from '@/icons/signs';
import { IconArrowRight, IconShop } from '@/icons/workplaces';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Dashboards as Messages } from '@/messages/reports';
import { gotoRoute } from '@/services/navigation';
import type { Id } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { Card, CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useRecord } from '@/ui/useRecord';
import type { DashboardListProps } from '../props';

interface CustomizedDashboard {
  readonly id: Id;
  readonly title?: string;
  readonly description?: string;
  readonly is_favorite?: boolean | number;
  readonly created_user_obj?: { readonly id?: Id; readonly name?: string } | null;
}

interface RowProps extends DashboardListProps {
  readonly dashboard: CustomizedDashboard;
}

function DashboardCard({ source, dashboard }: RowProps) {
  const { formatMessage } = useIntl();
  const { id, title, description, created_user_obj: creator } = dashboard;
  return (
    <Pressable onPress={() => gotoRoute('MY_REPORT_VIEW', { source, customized_dashboard_id: id })}>
      <Card>
        <View style={styles.row}>
          <View style={styles.icon}>
            <IconShop />
          </View>
          <View style={styles.texts}>
            <Text look="title">{title}</Text>
            {description ? <Text look="note">{description}</Text> : null}
          </View>
          <IconArrowRight />
        </View>
        <CardLine />
        <View style={styles.row}>
          <Avatar user={creator ?? undefined} size={28} />
          <Text look="note" numberOfLines={1} style={styles.texts}>
            {creator?.name ? formatMessage(Messages.created_by, { name: creator.name }) : ''}
          </Text>
          <IconPadlock />
        </View>
      </Card>
    </Pressable>
  );
}

function Dashboards({
  source,
  dashboards,
}: DashboardListProps & { readonly dashboards: readonly CustomizedDashboard[] }) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(true);
  const favorites = dashboards.filter(({ is_favorite }) => Number(is_favorite));
  const others = dashboards.filter(({ is_favorite }) => !Number(is_favorite));
  const draw = (dashboard: CustomizedDashboard) => (
    <DashboardCard key={dashboard.id} source={source} dashboard={dashboard} />
  );
  return (
    <>
      {favorites.length > 0 && (
        <View style={styles.section}>
          <SectionTitle title={formatMessage(Messages.favorite)} />
          {favorites.map(draw)}
        </View>
      )}
      {others.length > 0 && (
        <View style={styles.section}>
          <Pressable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.fold}>
            <SectionTitle
              title={formatMessage(Common.other)}
              right={
                <View style={!isOpen && styles.closed}>
                  <IconArrowDown color={theme.colorPrimary} />
                </View>
              }
            />
          </Pressable>
          {isOpen && others.map(draw)}
        </View>
      )}
    </>
  );
}

/** The dashboards that people in the company have built about a subject. */
export default function DashboardList({
  componentId,
  source,
}: DashboardListProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const load = useRecord<readonly CustomizedDashboard[]>('customized-dashboard/list-customized-dashboard', {
    source,
  });
  return (
    <CardPage componentId={componentId} title={formatMessage(Account.tab_report)}>
      <Loaded load={load}>
        {dashboards =>
          dashboards.length ? <Dashboards source={source} dashboards={dashboards} /> : <EmptyState />
        }
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  section: { gap: theme.space.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  icon: { padding: theme.space.label, borderRadius: theme.radiusSmall, backgroundColor: theme.background },
  texts: { flex: 1 },
  fold: { minHeight: theme.touch, justifyContent: 'center' },
  closed: { transform: [{ rotate: '-90deg' }] },
});
