import { IconToolCompany, IconToolShifts } from '@/icons/managerTools';
import { MenuCard } from '@/ui/MenuCard';
import { MenuItem } from '@/ui/MenuItem';
import { Text } from '@/ui/Text';
import { Section } from './Section';

const none = () => {};

export const Menus = () => (
  <Section title="Menu">
    <MenuCard>
      <MenuItem icon={<IconToolCompany />} title="Company" onPress={none} />
      <MenuItem icon={<IconToolShifts />} title="Shifts" value="3" onPress={none} />
      <MenuItem icon={<IconToolShifts />} title="In place of the chevron" right={<Text>1.0</Text>} />
      <MenuItem icon={<IconToolShifts />} title="Leads nowhere" right={null} onPress={none} />
    </MenuCard>
  </Section>
);
