/*
 * Shows the address of a task with a map below it, and puts a search field in place of the address
 * while it is being edited. The typed text is the only state and also tells the two modes apart.
 * It never leaves this component: save is called from onPlace alone, with a found address and its
 * position. After that the name shown is again the one in task.location.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconMapStart } from '@/icons/map';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { MapPin } from '@/platform/map/MapPin';
import { MapView } from '@/platform/map/MapView';
import { hasPlaceSearch } from '@/services/placeSearch';
import { theme } from '@/theme';
import { FormAddress } from '@/ui/form/FormAddress';
import { useIntl } from '@/ui/intl';
import { toPoint } from '@/ui/map/points';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { FactCard, Guarded } from './Guarded';
import type { OpenTask } from './useTask';

/** Where the task is to be done. Only a place that was found is stored, never a text without one. */
export function Place({ open: { task, save } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  // Undefined means that nobody is editing. An empty text is a valid start, for a task without an
  // address, so the check below has to compare with undefined; a test for truthiness would never
  // open the field there.
  const [typed, setTyped] = useState<string>();
  const { name = '', latitude, longitude } = task.location ?? {};
  const point = toPoint({ latitude, longitude });
  const label = formatMessage(Common.address);
  // With neither an address nor a search there is nothing to show or to add. If only the search is
  // absent, the address stays visible and a press on it does nothing.
  if (!name && !hasPlaceSearch()) return null;
  // Submitting the typed text only closes the field and drops what was typed. The map is keyed by
  // its coordinates, so another place mounts a new map instead of updating the old one.
  return (
    <Section title={label}>
      <FactCard>
        {typed === undefined ? (
          <Guarded
            label={label}
            value={name}
            isAllowed
            onPress={() => hasPlaceSearch() && setTyped(name)}
            style={styles.name}
          >
            <Text color={name ? 'secondary' : 'primary'}>
              {name || formatMessage(Messages.task_placeholder_find_address)}
            </Text>
          </Guarded>
        ) : (
          <>
            <FormAddress
              autoFocus
              placeholder={formatMessage(Lists.enter_address_placeholder)}
              value={typed}
              onChangeText={setTyped}
              onSubmitEditing={() => setTyped(undefined)}
              onPlace={(address, found) => {
                // The field closes at once and doesn't wait for the save.
                setTyped(undefined);
                // Name and position are stored together as one new location, so the text can't end
                // up beside the coordinates of an earlier place.
                void save({ location: { name: address, ...found } });
              }}
            />
            <Text look="note">{formatMessage(Messages.only_found_addresses)}</Text>
          </>
        )}
        {point && (
          <MapView key={`${latitude} ${longitude}`} label={label} center={point} style={styles.map}>
            <MapPin point={point} label={name}>
              <IconMapStart />
            </MapPin>
          </MapView>
        )}
      </FactCard>
    </Section>
  );
}

const styles = StyleSheet.create({
  name: { minHeight: theme.touch, justifyContent: 'center' },
  map: { height: 180, marginVertical: theme.space.label, overflow: 'hidden', borderRadius: theme.radius },
});
