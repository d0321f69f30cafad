import { useState } from 'react';
import { View } from 'react-native';
import { IconTabTasks } from '@/icons/controls';
import { Messages } from '@/messages/common';
import { Header } from '@/ui/bars/Header';
import { TabBar } from '@/ui/bars/TabBar';
import { TitleChoice } from '@/ui/bars/TitleChoice';
import { TopBar } from '@/ui/bars/TopBar';
import { AppButton } from '@/ui/buttons/Button';
import { frames } from '@/ui/frames';
import { useIntl } from '@/ui/intl';
import { LoadingOverlay } from '@/ui/states/LoadingOverlay';
import { Section, Specimen } from './Section';

const names = ['TAB_INOUT_SHIFT', 'WORK_TASK', 'TAB_EMPLOYEES', 'TAB_CALENDAR', 'TAB_ACCOUNT'];
const badges = [undefined, '3', undefined, '99+'];
const tabs = names.map((name, index) => ({ id: name, name, options: { badge: badges[index] } }));

export function Bars() {
  const [selected, setSelected] = useState(0);
  const { formatMessage, locale } = useIntl();
  const title = formatMessage(Messages.announcement);
  const long =
    locale === 'vi' ? 'Đề nghị điều chỉnh công của nhân viên thời vụ' : 'Seasonal staff adjustment request';
  const icon = (id: string) => ({ label: id, icon: <IconTabTasks />, onPress: () => {} });
  const save = { label: formatMessage(Messages.skip), onPress: () => {} };
  return (
    <Section title="Bars">
      <TopBar id="" canGoBack={false} title={title} />
      <TopBar id="" canGoBack title={title} rightButtons={[save]} />
      <TopBar id="" canGoBack title={long} rightButtons={[{ ...save, disabled: true }]} />
      <TopBar id="" canGoBack title={long} rightButtons={[icon('a'), icon('b')]} />
      <TopBar
        id=""
        canGoBack
        title={<Header title={long} rightComponent={<AppButton transparent label="1/5 – 31/5" />} />}
      />
      <TopBar id="" canGoBack title={<TitleChoice label="Branch" chosen="Quận 1" />} />
      <TopBar id="" canGoBack title={<TitleChoice label="Branch" chosen={long} />} />
      <TabBar tabs={tabs} selected={selected} onSelect={setSelected} />
      <TabBar tabs={tabs.slice(3)} selected={1} onSelect={setSelected} />
      <Specimen title="Loading">
        <LoadingOverlay />
      </Specimen>
      <View style={{ height: 320 }}>
        <frames.Failed retry={() => setSelected(0)} />
      </View>
    </Section>
  );
}
