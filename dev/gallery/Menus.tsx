/*
 * Shows a menu card with four items: plain, with a value, with its own content on the right, and
 * with nothing there. The last passes null explicitly, which is not the same as leaving the prop
 * out.
 */
import { IconToolCompany, IconToolShifts } from '@/icons/managerTools';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { Text } from '@/ui/Text';
import { doNothing } from './handlers';
import { Section } from './Section';

export const Menus = () => (
  <Section title="Menu">
    <MenuCard>
      <MenuItem icon={<IconToolCompany />} title="Company" onPress={doNothing} />
      <MenuItem icon={<IconToolShifts />} title="Shifts" value="3" onPress={doNothing} />
      <MenuItem icon={<IconToolShifts />} title="In place of the chevron" right={<Text>1.0</Text>} />
      <MenuItem icon={<IconToolShifts />} title="Leads nowhere" right={null} onPress={doNothing} />
    </MenuCard>
  </Section>
);
