/*
 * Draws a filter in two columns, with a tab for each kind of criterion on the left, the items of
 * the current kind on the right, and buttons to clear or apply below. The state lives in
 * useGeneralFilter: presses on tabs, items and buttons call its actions, and its new state comes
 * back down as props. KindItems marks what is in `selection`, while the dots on the tabs follow
 * `applied`.
 */
import { Activity } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/lists';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { KindItems } from './KindItems';
import { chosenOf } from './kinds';
import { type GeneralFilterProps, useGeneralFilter } from './useGeneralFilter';

declare module '@/services/navigation' {
  interface ScreenProps {
    GENERAL_FILTER: GeneralFilterProps;
  }
}

interface TabProps {
  readonly label: string;
  readonly isCurrent: boolean;
  readonly hasChoice: boolean;
  readonly onPress: () => void;
}

/**
 * The bold colour and `aria-selected` come from the same flag, so what is seen and what a screen
 * reader announces agree.
 */
const KindTab = ({ label, isCurrent, hasChoice, onPress }: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={isCurrent}
    onPress={onPress}
    style={[styles.tab, isCurrent && styles.current]}
  >
    <Text bold={isCurrent} color={isCurrent ? 'primary' : 'neutral60'}>
      {label}
    </Text>
    {hasChoice && <View style={styles.dot} />}
  </Pressable>
);

/** Filters a list by several criteria at once. */
export default function GeneralFilter({
  componentId,
  ...props
}: GeneralFilterProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  // `applied` can hold less than `selection`: after a branch is chosen and then a region it lies
  // outside of, the Branch tab loses its dot.
  const { parents, current, selection, applied, kinds, isSeveral, ...actions } = useGeneralFilter(
    props,
    componentId,
  );
  useTopBar(componentId, {
    title: formatMessage(Messages.filter),
    borderless: true,
  });
  return (
    <>
      <View style={styles.columns}>
        <ScrollView role="tablist" style={styles.kinds}>
          {parents.map(id => {
            // An id in `parents` without an entry in `kinds` gets no tab, and by the same check
            // below no items either.
            const kind = kinds[id];
            return (
              kind && (
                <KindTab
                  key={id}
                  label={formatMessage(kind.name)}
                  isCurrent={id === current}
                  hasChoice={chosenOf(applied, id).length > 0}
                  onPress={() => actions.onSelectParent(id)}
                />
              )
            );
          })}
        </ScrollView>
        <View style={styles.items}>
          {parents.map(id => {
            // Kinds that are not current are hidden, not unmounted, so each keeps its search text
            // and its loaded rows. Rendering the current kind alone would lose both at every
            // change of tab.
            const kind = kinds[id];
            return (
              kind && (
                <Activity key={id} mode={id === current ? 'visible' : 'hidden'}>
                  <KindItems
                    id={id}
                    kind={kind}
                    selection={selection}
                    isSeveral={isSeveral(id)}
                    onSelectItem={actions.onSelectItem}
                  />
                </Activity>
              )
            );
          })}
        </View>
      </View>
      <ButtonRow style={styles.buttons}>
        <AppButton bordered label={formatMessage(Messages.clear_filters)} onPress={actions.clear} />
        <AppButton label={formatMessage(Messages.apply_filters)} onPress={actions.apply} />
      </ButtonRow>
    </>
  );
}

/**
 * The columns share the width 2 to 3, whatever their content, because both start from a basis of
 * 0: of 400 points the tabs get 160 and the items 240.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  kinds: { flexGrow: 2, flexBasis: 0, backgroundColor: theme.background },
  items: { flex: 3 },
  tab: {
    minHeight: 56,
    justifyContent: 'center',
    padding: theme.space.card,
  },
  current: { backgroundColor: theme.colorPrimary20 },
  // In the corner: narrow phones have no room for it beside long words.
  dot: {
    position: 'absolute',
    top: theme.space.label,
    right: theme.space.label,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colorError,
  },
  buttons: {
    padding: theme.space.page,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
