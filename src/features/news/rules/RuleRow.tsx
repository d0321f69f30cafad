import { formatDate } from '@/services/dates/dayLabels';
import { Cover } from '@/ui/cards/Cover';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import type { CompanyRule } from '../props';

interface Props {
  readonly rule: CompanyRule;
  readonly isNewest: boolean;
  readonly onPress: () => void;
}

/** The newest rule has a larger title, with its picture above. */
export function RuleRow({ rule, isNewest, onPress }: Props) {
  const today = useToday();
  const { title, summary, thumbnail, created_at } = rule;
  if (isNewest)
    return (
      <ListRow onPress={onPress}>
        <Cover uri={thumbnail} />
        <Text look="section">{title}</Text>
        <Text look="note" numberOfLines={3}>
          {summary}
        </Text>
      </ListRow>
    );
  const cover = <Cover isSmall uri={thumbnail} />;
  const time = created_at && formatDate(created_at, today);
  return <ListRow left={cover} label={title} time={time} note={summary} noteLines={3} onPress={onPress} />;
}
