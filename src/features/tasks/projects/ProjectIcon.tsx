import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { projectIconOf, projectIcons } from '@/icons/projects';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { ColorChoice } from '../ColorChoice';
import { palette } from '../palette';
import { ProjectTile } from './ProjectTile';

/** Chooses the picture and the colour of a project. */
export default function ProjectIcon({
  componentId,
  bundle,
  selectedIcon,
  selectedColor,
}: PropsOf<'SELECT_ICON_TASK_GROUP'>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const start = { icon: selectedIcon || projectIcons[0], color: selectedColor || palette[0] };
  const [icon, setIcon] = useState(start.icon);
  const [color, setColor] = useState<string>(start.color);
  const body = { bundle_id: bundle.id, color, icon };
  const save = () =>
    submit(() => behindSpinner(postRequest('task-bundle/set-icon', body)), {
      onSent({ data }) {
        back(componentId);
        tellStored('project', data);
      },
      isRepeatable: true,
    });
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.project_icon)}
      asksToClose={icon !== start.icon || color !== start.color}
      buttons={[{ label: formatMessage(Common.save), disabled: busy, onPress: save }]}
    >
      <View style={styles.chosen}>
        <ProjectTile icon={icon} color={color} size={96} />
      </View>
      <View role="radiogroup" style={styles.icons}>
        {projectIcons.map((name, at) => {
          const Icon = projectIconOf(name);
          const isChosen = name === icon;
          const ink = isChosen && isDarkColor(color) ? theme.white : theme.colorSecondary;
          return (
            <IconButton
              key={name}
              role="radio"
              aria-checked={isChosen}
              label={formatMessage(Messages.icon, { number: at + 1 })}
              onPress={() => setIcon(name)}
              style={[styles.icon, isChosen && { backgroundColor: color }]}
            >
              {Icon && <Icon width={22} height={22} color={ink} />}
            </IconButton>
          );
        })}
      </View>
      <ColorChoice chosen={color} onChoose={setColor} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  chosen: { alignItems: 'center' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.tight },
  icon: { borderRadius: theme.radius, backgroundColor: theme.colorNeutral10 },
});
