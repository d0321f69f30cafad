import { StyleSheet, View } from 'react-native';
import { IconSelectedCheck } from '@/icons/records';
import { openRequest } from '@/services/navigation/requestScreens';
import type { EmployeeRequest } from '@/state';
import { isSameId } from '@/state/rows';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { CorrectionCard } from './CorrectionCard';
import { rowsOf } from './cardRows';
import { RequestCard } from './RequestCard';

interface Props {
  readonly item: EmployeeRequest;
  /** In select mode a press calls `onPressSelect`, and opens nothing. */
  readonly selectMode?: boolean;
  readonly selected?: readonly EmployeeRequest[];
  readonly onPressSelect?: () => void;
  /** On the page of the shift that the request corrects. */
  readonly inShift?: boolean;
}

const SelectMark = ({ isSelected }: { readonly isSelected: boolean }) => (
  <View style={[styles.mark, isSelected && styles.selectedMark]}>
    {isSelected && <IconSelectedCheck color={theme.white} />}
  </View>
);

/** A request in a list. A press opens it. */
export function RequestItem({ item, selectMode = false, selected = [], onPressSelect, inShift }: Props) {
  const isSelected = selectMode && selected.some(({ id }) => isSameId(id, item.id));
  const choice = { role: 'checkbox', 'aria-checked': isSelected, onPress: onPressSelect } as const;
  return (
    <Pressable
      {...(selectMode ? choice : { onPress: () => openRequest(item) })}
      style={[styles.card, isSelected && styles.selected]}
    >
      {inShift ? (
        <CorrectionCard request={item} />
      ) : (
        <RequestCard
          request={item}
          rows={rowsOf(item)}
          mark={selectMode && <SelectMark isSelected={isSelected} />}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.space.card,
    padding: theme.space.page,
    borderRadius: theme.radius,
    borderWidth: 2,
    borderColor: theme.white,
    backgroundColor: theme.white,
  },
  selected: { borderColor: theme.colorPrimary },
  mark: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 2,
    borderColor: theme.colorSecondaryLight,
    backgroundColor: theme.white,
  },
  selectedMark: { borderColor: theme.white, backgroundColor: theme.colorPrimary },
});
