import { StyleSheet, View } from 'react-native';
import { IconFlash } from '@/icons/camera';
import { getHumanDay } from '@/services/dates/dayLabels';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { FileTiles } from '@/ui/files/FileTiles';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { type Comment, readContent } from './comment';
import { EntryText } from './EntryText';

const AVATAR = 40;

/** What somebody wrote, with its files. */
export function CommentEntry({ comment }: { readonly comment: Comment }) {
  const { is_system, user_obj, created_at, file_uploads } = comment;
  const pieces = readContent(comment);
  return (
    <View style={styles.entry}>
      {is_system ? (
        <IconFlash width={AVATAR} height={AVATAR} color={theme.ColorWarning} />
      ) : (
        <Avatar user={user_obj ?? undefined} size={AVATAR} />
      )}
      <View style={styles.words}>
        {user_obj?.name ? <Text color="secondary">{user_obj.name}</Text> : null}
        <Text look="caption">{getHumanDay(created_at, useToday())}</Text>
        {pieces.length > 0 && <EntryText pieces={pieces} />}
        {file_uploads?.length ? <FileTiles files={file_uploads} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: theme.space.card },
  words: { flex: 1, gap: theme.space.tight },
});
