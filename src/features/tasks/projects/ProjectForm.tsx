import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { tellRemoved, useStored } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import type { TaskBundle } from '@/state';
import { isSameId } from '@/state/rows';
import { FormEmployees } from '@/subjects/employees/FormEmployee';
import { FormUnits } from '@/subjects/units/FormUnit';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { GreyLines } from '@/ui/states/GreyLines';
import { noMembers, useProjectDetail } from './members';
import { ProjectTile } from './ProjectTile';
import { useProjectSaving } from './useProjectSaving';

const units = [
  ['branch', 'branches', Lists.branch],
  ['department', 'departments', Lists.department],
  ['position', 'positions', Lists.position],
] as const;

/** Creates a project, or changes it. Nothing can be saved before all that it has is loaded. */
export default function ProjectForm({ componentId, bundle, isEdit }: PropsOf<'CREATE_PROJECT'>) {
  const { formatMessage } = useIntl();
  const edited = isEdit ? bundle : undefined;
  const stored = useProjectDetail(edited?.id);
  const [chosen, setChosen] = useState<TaskBundle>();
  useStored('project', ({ record }) => record && isSameId(record.id, edited?.id) && setChosen(record));
  // The list that led here may be old.
  const { icon = bundle?.icon, color = bundle?.color } = chosen ?? stored.data ?? {};
  const { remove } = useRemoval(componentId);
  const { busy, isRefused, create, update } = useProjectSaving(componentId);
  const { values, change, asksToClose, edits } = useEdits(stored.data ?? noMembers);
  const project = !edited || stored.data ? values : undefined;
  const save = () => (edited ? update(edited.id, edits) : create(values));

  const label = formatMessage(edited ? Common.save : Common.done);
  const chooseIcon = () =>
    edited &&
    gotoRoute('SELECT_ICON_TASK_GROUP', {
      bundle: edited,
      // As the tile shows it, or another colour would bring another picture along.
      selectedIcon: icon || 'tasks',
      selectedColor: color || '#ccc',
    });
  const askAndDelete = () =>
    edited &&
    remove({
      name: edited.name,
      path: 'bundle/delete',
      body: { bundle_id: edited.id },
      onRemoved: () => tellRemoved('project', edited.id),
    });
  return (
    <FormPage
      componentId={componentId}
      isRefused={isRefused}
      title={formatMessage(edited ? Messages.project_info : Messages.create_project)}
      asksToClose={asksToClose}
      buttons={project && [{ label, disabled: busy, onPress: save }]}
      end={
        project && edited ? (
          <AppButton borderedError label={formatMessage(Messages.delete_project)} onPress={askAndDelete} />
        ) : undefined
      }
    >
      {!project && stored.isLoading && <GreyLines />}
      {!project && !stored.isLoading && <FailedLoad error={stored.error} retry={stored.retry} />}
      {project && (
        <>
          {edited && (
            <View style={styles.look}>
              <ProjectTile icon={icon} color={color} size={96} onPress={chooseIcon} />
            </View>
          )}
          <FormInput
            required
            label={formatMessage(Messages.project_name)}
            placeholder={formatMessage(Messages.project_name)}
            value={project.name}
            onChangeText={name => change({ name })}
          />
          {edited && (
            <FormEmployees
              label={formatMessage(Messages.project_admin)}
              list={{ keepTheLastItem: true }}
              selected={project.managers}
              onSelect={managers => change({ managers })}
            />
          )}
          {units.map(([kind, field, name]) => (
            <FormUnits
              key={kind}
              kind={kind}
              label={formatMessage(name)}
              selected={project[field]}
              onSelect={chosen => change({ [field]: chosen })}
            />
          ))}
          <FormEmployees selected={project.users} onSelect={users => change({ users })} />
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ look: { alignItems: 'center' } });
