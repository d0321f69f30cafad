import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconCameraOutline } from '@/icons/photos';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/profile';
import { cropPhoto, getPhotos, type PickedPhoto } from '@/services/files/photos';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { isDemoAccount, showDemoAccountAlert } from '@/services/session/roles';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';

const SIZE = 120;
const SENT_SIZE = 300;

function useNewPicture() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const user = useSelector(selectors.getUser);
  const [isSending, setSending] = useState(false);

  async function send(photo: PickedPhoto) {
    setSending(true);
    try {
      const { path, mime } = await cropPhoto(photo, SENT_SIZE);
      const alertModalProps = {
        title: formatMessage(Common.notify_setting_title),
        okButtonText: formatMessage(Common.ok),
      };
      const picture = { user_id: user?._id ?? '', path, type: mime, alertModalProps };
      dispatch(actions.postAvatarRequest(picture, () => setSending(false)));
    } catch (error) {
      notify(error);
      showBriefMessage(formatMessage(Common.something_wrong));
      setSending(false);
    }
  }
  const pick = (source: 'camera' | 'gallery') =>
    getPhotos(source, photo => void send(photo), { maxFiles: 1 });
  return { user, isSending, pick };
}

/** The user's picture. A press replaces it, here and wherever else it shows. */
export function ProfilePicture() {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const { user, isSending, pick } = useNewPicture();
  const choose = () =>
    isDemoAccount(organization)
      ? showDemoAccountAlert()
      : offerActions([
          { label: Messages.take_new_picture, onPress: () => pick('camera') },
          { label: Messages.choose_image_in_library, onPress: () => pick('gallery') },
        ]);
  return (
    <Pressable
      aria-label={formatMessage(Messages.profile_picture)}
      aria-busy={isSending}
      disabled={isSending}
      onPress={choose}
      style={styles.picture}
    >
      <Avatar
        user={user}
        size={SIZE}
        bottomIcon={<IconCameraOutline width={20} height={20} color={theme.white} />}
        bottomIconBackground={theme.colorSecondary}
      />
      {isSending && (
        <View style={styles.wait}>
          <ActivityIndicator size="large" color={theme.white} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  wait: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 3,
    backgroundColor: theme.shade,
  },
});
