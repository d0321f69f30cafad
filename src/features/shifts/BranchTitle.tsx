import { Messages } from '@/messages/lists';
import type { Unit } from '@/state';
import { TitleChoice } from '@/ui/bars/TitleChoice';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly branch?: Unit;
  readonly onPress: () => void;
}

/** Whose schedule this is. */
export function BranchTitle({ branch, onPress }: Props) {
  const { formatMessage } = useIntl();
  const chosen = branch?.name || formatMessage(Messages.select_branch);
  return <TitleChoice label={formatMessage(Messages.branch)} chosen={chosen} onPress={onPress} />;
}
