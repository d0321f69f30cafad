import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/clockRecords';
import type { TimekeeperLog } from '@/state';
import { Pressable } from '@/ui/buttons/Pressable';
import { Card } from '@/ui/cards/Card';
import { Cover } from '@/ui/cards/Cover';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { openPhotos } from './photos';

const withPhoto = ['image', 'hoxly_sarpo', 'camera_ai'];

/** The photo by which somebody was recognised. */
export function ClockPhoto({ record }: { readonly record: TimekeeperLog }) {
  const { formatMessage } = useIntl();
  const { device = '', clock_image } = record;
  if (!withPhoto.includes(device)) return null;
  const title = formatMessage(Messages.photoAttacks);
  return (
    <Section title={title}>
      <Card>
        {clock_image ? (
          <Pressable aria-label={title} onPress={() => openPhotos([clock_image], title)} style={styles.photo}>
            <Cover uri={clock_image} />
          </Pressable>
        ) : (
          <Text look="note">{formatMessage(Messages.no_images)}</Text>
        )}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({ photo: { maxWidth: 320, width: '100%' } });
