/*
 * Shows what was pinned to a record as a grid of tiles. A pin is either a set of images or a
 * location, and its pin_type decides what the tile pictures. A press on a location opens a map in
 * an alert through showPlace, and a press on another tile hands its images to openPhotos.
 */
import { StyleSheet, View } from 'react-native';
import { IconMapStart } from '@/icons/map';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { MapPin } from '@/platform/map/MapPin';
import { MapView } from '@/platform/map/MapView';
import type { MapPoint } from '@/platform/map/types';
import { CachedImage } from '@/platform/photos/CachedImage';
import { showSystemAlert } from '@/services/notices/overlays';
import type { TimekeeperLog } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { toPoint } from '@/ui/map/points';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { openPhotos } from './photos';

type Pin = NonNullable<TimekeeperLog['pins']>[number];

/**
 * Runs from a press and not while rendering, so it takes its texts from getIntl, as the hook
 * useIntl may not be called there.
 */
function showPlace(point: MapPoint, note?: string) {
  const { formatMessage } = getIntl();
  const title = formatMessage(Messages.mark_location);
  showSystemAlert({
    title,
    content: (
      <View style={styles.place}>
        <MapView label={title} center={point} style={styles.map}>
          <MapPin point={point} label={title}>
            <IconMapStart />
          </MapPin>
        </MapView>
        {note ? <Text align="center">{note}</Text> : null}
      </View>
    ),
    okButtonText: formatMessage(Common.ok),
  });
}

function PinTile({ pin }: { readonly pin: Pin }) {
  const { formatMessage } = useIntl();
  const { images = [], note } = pin;
  // The first image fills the tile and the rest are only counted: three images give a first one
  // and others of length 2, drawn as "+ 2". A single image leaves others empty, so no shade covers
  // it.
  const [first, ...others] = pin.pin_type === 'image' ? images : [];
  // Needs both the type and a location. This one value decides whether the map icon is drawn and
  // whether a press opens the map or the photos.
  const point = pin.pin_type === 'location' && pin.location ? toPoint(pin.location) : undefined;
  // With || an empty note gets the placeholder as well, not just a missing one. The placeholder
  // serves the tile and the photos, while showPlace gets the note itself, so that the map has no
  // line for an absent note.
  const text = note || formatMessage(Messages.empty_note);
  return (
    <Pressable
      aria-label={text}
      onPress={() => (point ? showPlace(point, note) : openPhotos(images, text))}
      style={styles.tile}
    >
      <View style={styles.picture}>
        {first ? <CachedImage uri={first} radius={theme.radiusSmall} /> : null}
        {point && <IconMapStart />}
        {others.length > 0 && (
          <View style={styles.more}>
            <Text look="section" color="white">
              + {others.length}
            </Text>
          </View>
        )}
      </View>
      <Text look="caption" color={note ? 'neutral80' : 'neutral40'} numberOfLines={2}>
        {text}
      </Text>
    </Pressable>
  );
}

/** The photos and places that were added to the record during the shift. */
export function Pins({ pins = [] }: Pick<TimekeeperLog, 'pins'>) {
  const { formatMessage } = useIntl();
  // Leaves out the heading too when there are no pins. The check stands after useIntl, since hooks
  // must run in the same order on each render.
  if (!pins.length) return null;
  return (
    <Section title={formatMessage(Messages.mark_location_photo)}>
      <View style={styles.tiles}>
        {pins.map(pin => (
          <PinTile key={pin.id} pin={pin} />
        ))}
      </View>
    </Section>
  );
}

/**
 * Three tiles fit in a row: 3 × 31% and 2 gaps of 3% make 99%, and the fourth wraps. A wider tile
 * or gap would leave two to a row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3%', rowGap: theme.space.card },
  tile: { width: '31%', gap: theme.space.tight },
  picture: {
    aspectRatio: 3 / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.colorNeutral10,
  },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.shade,
  },
  place: { gap: theme.space.card },
  map: { height: 200, overflow: 'hidden', borderRadius: theme.radius },
});
