import { StyleSheet } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { Messages } from '@/messages/organization';
import { back, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ScrollPart } from '@/ui/dialogs/ScrollPart';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';

/** Chooses what a new employee may do. */
export default function AccessGroups({
  componentId,
  listData,
  data,
  onItemSelect,
}: PropsOf<'MODAL_LIST_ITEM'>) {
  const { formatMessage } = useIntl();
  const title = formatMessage(Messages.select_access_group);
  return (
    <BottomSheet label={title} onPressOutside={() => back(componentId)} style={styles.sheet}>
      <Text role="heading" look="title" style={styles.title}>
        {title}
      </Text>
      <ScrollPart>
        {listData.map(group => (
          <ListRow
            key={group.id}
            label={group.name}
            note={group.description}
            noteLines={3}
            choice="radio"
            isChosen={group.id === data?.id}
            right={group.id === data?.id && <IconListSelected />}
            onPress={() => onItemSelect(group)}
          />
        ))}
      </ScrollPart>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  title: { paddingHorizontal: theme.space.page },
});
