import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyEventsIllustration } from '@/icons/schedule';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Dashboards as Messages } from '@/messages/reports';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { FoldButton } from '@/ui/buttons/FoldButton';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import type { DashboardListProps } from '../props';
import { DashboardCard } from './DashboardCard';
import type { CustomizedDashboard } from './records';

function Dashboards({
  source,
  dashboards,
}: DashboardListProps & { readonly dashboards: readonly CustomizedDashboard[] }) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(true);
  const favorites = dashboards.filter(({ is_favorite }) => isSet(is_favorite));
  const others = dashboards.filter(({ is_favorite }) => !isSet(is_favorite));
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
          <FoldButton isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
            <View style={styles.title}>
              <SectionTitle title={formatMessage(Common.other)} />
            </View>
          </FoldButton>
          {isOpen && others.map(draw)}
        </View>
      )}
    </>
  );
}

/** The dashboards that people in the company have built about a subject. */
export default function DashboardList({ componentId, source }: PropsOf<'DASH_BOARD_LIST'>) {
  const { formatMessage } = useIntl();
  const load = useRecord('customized-dashboard/list-customized-dashboard', {
    source,
  });
  return (
    <CardPage componentId={componentId} title={formatMessage(Account.tab_report)}>
      <Loaded isList icon={<EmptyEventsIllustration />} load={load}>
        {dashboards => <Dashboards source={source} dashboards={dashboards} />}
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  section: { gap: theme.space.card },
  title: { flex: 1 },
});
