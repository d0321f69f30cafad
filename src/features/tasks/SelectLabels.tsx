import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fetchLabels } from '@/effects/work/tasks';
import { IconListSelected } from '@/icons/lists';
import { IconPencilGreen } from '@/icons/schedule';
import { IconTrash } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { Edits } from '@/records/changeRecord';
import { changeRecord } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { readRowFrom } from '@/records/readFrom';
import { useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { uncheckedPath } from '@/services/rest/endpoints';
import { postRemoval } from '@/services/rest/postRemoval';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { actions, selectors, type TaskLabel } from '@/state';
import { isSameId } from '@/state/rows';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { useClosing } from '@/ui/dialogs/useClosing';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { useSelection } from '@/ui/lists/useSelection';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { colorNameFields, toColorName } from './colorName';
import { ColorName } from './LabelDots';
import type { NamedColor } from './props';

const pencil = <IconPencilGreen color={theme.colorPrimary} />;
const bin = <IconTrash color={theme.colorNeutral60} />;

/** Those of one project don't come in groups. */
const LABELS = uncheckedPath<readonly TaskLabel[]>('task-label/list');

const changeLabel = ({ id }: TaskLabel, bundle_id: Id, edits: Edits<NamedColor>) =>
  changeRecord({
    ...edits,
    fields: colorNameFields,
    read: readRowFrom(LABELS, { bundle_id }, id),
    toValues: toColorName,
    write: async ({ name, color }) =>
      (await postRequest('task-label/update', { name: name?.trim(), color, bundle_id, label_id: id })).data,
  });

/** Chooses the labels of a task among those of its project, which can be changed here too. */
export default function SelectLabels({
  componentId,
  bundle: { id: bundle_id },
  selectedItem = [],
  onSelectItem,
}: PropsOf<'SELECT_LABELS'>) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const { busy, closeAfter } = useClosing(componentId);
  const known = useSelector(selectors.getListLabels);
  const labels = known?.[bundle_id] ?? [];
  const load = useLoad(async () => known ?? dispatch(await fetchLabels()), '');
  const { chosen, has, choose, toggle } = useSelection<TaskLabel>(selectedItem, ({ id }) => id);

  const edit = (label?: TaskLabel) =>
    gotoRoute('COLOR_NAME', {
      title: formatMessage(Messages.label),
      item: label ?? { color: '#000' },
      async onSave(item, edits) {
        if (label) {
          const { kept } = await changeLabel(label, bundle_id, edits);
          if (kept) dispatch(actions.updateLabelSuccess(kept));
          return;
        }
        const isSent = (one: TaskLabel) => isSame(toColorName(one), item);
        const place = { path: LABELS, query: { bundle_id }, isSent };
        const { data } = await createOnce('task-label/create', { ...item, bundle_id }, place);
        if (data) dispatch(actions.addLabelSuccess(data));
      },
    });

  async function remove(label: TaskLabel) {
    const consequence = formatMessage(Messages.confirm_delete_label_content);
    if (!(await askIfSure(consequence, Messages.confirm_delete_label_title))) return;
    const body = { label_id: label.id, bundle_id };
    await submit(() => behindSpinner(postRemoval('task-label/delete', body)), {
      onSent() {
        showBriefMessage(formatMessage(Common.Delete_success));
        dispatch(actions.deleteLabelSuccess(body));
        choose(chosen.filter(({ id }) => !isSameId(id, label.id)));
      },
    });
  }
  const finish = () => closeAfter(() => behindSpinner(onSelectItem(chosen)));

  const button = (label: TaskLabel, name: string, icon: ReactNode, onPress: () => unknown) => (
    <IconButton label={`${name}: ${label.name}`} onPress={() => void onPress()}>
      {icon}
    </IconButton>
  );
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Messages.labels)}
      buttons={[{ label: formatMessage(Common.save), disabled: busy, onPress: finish }]}
      foot={
        <AppButton
          bordered
          label={formatMessage(Messages.add_label)}
          onPress={() => edit()}
          style={styles.add}
        />
      }
    >
      <Loaded load={load}>
        {() => (
          <ScrollView contentContainerStyle={styles.list}>
            {labels.map(label => (
              <ListRow
                key={label.id}
                choice="checkbox"
                isChosen={has(label)}
                onPress={() => toggle(label)}
                right={has(label) && <IconListSelected />}
                aside={
                  <>
                    {button(label, formatMessage(Common.edit), pencil, () => edit(label))}
                    {button(label, formatMessage(Common.delete), bin, () => remove(label))}
                  </>
                }
              >
                <ColorName name={label.name} color={label.color} />
              </ListRow>
            ))}
            {!labels.length && <EmptyState emptyLabel={formatMessage(Messages.empty_labels)} />}
          </ScrollView>
        )}
      </Loaded>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  add: { flex: 1 },
});
