/*
 * Lists the reports of one group and opens the one that is pressed. The child goes on whole as the
 * `chart` of `CHART_REPORT`, so that screen looks nothing up. Titles are the row keys and must
 * differ within a group.
 */
import { FlatList } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { ListRow } from '@/ui/lists/ListRow';
import { ListPage } from '@/ui/pages/ListPage';

/** The reports of a group. */
export default function ReportList({ componentId, chart }: PropsOf<'LIST_REPORT'>) {
  return (
    <ListPage componentId={componentId} title={chart.title}>
      <FlatList
        data={chart.childs}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => (
          <ListRow
            label={item.title}
            right={<IconRowChevron color={theme.colorNeutral40} />}
            onPress={() => gotoRoute('CHART_REPORT', { chart: item })}
          />
        )}
      />
    </ListPage>
  );
}
