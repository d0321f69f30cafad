/*
 * Draws a company's structure as a vertical chain of coloured cards with connector lines between
 * them. The component builds a list of levels from the shop's name and translated labels, then
 * maps that list to cards, so its order is the drawing order. A level without people gets a
 * centred icon, while the others also show a team symbol at the far end of the head.
 */
import { type ComponentType, Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { DrawingProps } from '@/icons/drawing';
import {
  ConnectorLine,
  IconBranchTile,
  IconCompanyTile,
  IconDepartmentTile,
  IconPositionTile,
  IconTeam,
} from '@/icons/organization';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/lists';
import { Messages as Tools } from '@/messages/managerTools';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/**
 * Both the data of one level and the props of its card, which is why a level can be spread
 * straight into LevelCard. Leaving out hasPeople counts as false.
 */
interface Level {
  readonly title: string;
  readonly backgroundColor: string;
  readonly Icon: ComponentType<DrawingProps>;
  readonly hasPeople?: boolean;
}

const LevelCard = ({ title, backgroundColor, Icon, hasPeople }: Level) => (
  <View style={[styles.card, { backgroundColor }]}>
    <View style={[styles.head, !hasPeople && styles.alone]}>
      <Icon />
      {hasPeople && (
        <View style={styles.people}>
          <IconTeam />
          <IconRowChevron width={5} height={10} color={theme.colorSecondary} />
        </View>
      )}
    </View>
    <Text look="note" bold align="center" numberOfLines={2}>
      {title}
    </Text>
  </View>
);

/** What a company consists of, from the top down. */
export function OrganizationDiagram() {
  const { formatMessage } = useIntl();
  const { name } = useSelector(selectors.getShop);
  // Spread into the three levels below the company; the company's own card goes without the team
  // symbol.
  const part = { hasPeople: true };
  // The background colour also serves as the React key, so two levels must not share one. An empty
  // shop name falls back to the general word for a company.
  const levels: readonly Level[] = [
    { title: name || formatMessage(Tools.company), backgroundColor: '#E8FAF1', Icon: IconCompanyTile },
    { ...part, title: formatMessage(Messages.branch), backgroundColor: '#F2E7FF', Icon: IconBranchTile },
    {
      ...part,
      title: formatMessage(Messages.department),
      backgroundColor: '#FFF2EC',
      Icon: IconDepartmentTile,
    },
    { ...part, title: formatMessage(Messages.position), backgroundColor: '#E8F1FF', Icon: IconPositionTile },
  ];
  // The line is drawn before a card and skipped at index 0, so four levels give three connectors
  // and none hangs loose at either end.
  return (
    <View style={styles.diagram}>
      {levels.map((level, at) => (
        <Fragment key={level.backgroundColor}>
          {at > 0 && <ConnectorLine />}
          <LevelCard {...level} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  diagram: { alignItems: 'center' },
  card: { width: 180, padding: theme.space.label, gap: theme.space.label, borderRadius: theme.radius },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: theme.space.label,
    borderBottomWidth: 1,
    borderColor: theme.white,
  },
  alone: { justifyContent: 'center' },
  people: { flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
});
