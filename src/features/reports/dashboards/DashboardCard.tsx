import { StyleSheet, View } from 'react-native';
import { IconPadlock } from '@/icons/reports';
import { IconArrowRight, IconShop } from '@/icons/workplaces';
import { Dashboards as Messages } from '@/messages/reports';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { Card, CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { DashboardListProps } from '../props';
import type { CustomizedDashboard } from './records';

interface Props extends DashboardListProps {
  readonly dashboard: CustomizedDashboard;
}

/** A dashboard and whoever has built it. */
export function DashboardCard({ source, dashboard }: Props) {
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  icon: { padding: theme.space.label, borderRadius: theme.radiusSmall, backgroundColor: theme.background },
  texts: { flex: 1 },
});
