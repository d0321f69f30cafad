/*
 * Builds a file from the chosen picture, uploads it, and then raises the avatar's version in the
 * store. If no file can be built, nothing is sent. The modal for a refusal or an unreadable file
 * is made from the properties that the caller passed along.
 */
import { call, put } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/files';
import { Form, type FormFile } from '@/platform/files/form';
import { buildFile } from '@/services/files';
import { tellFailure } from '@/services/notices/failures';
import { isTold, postRequest, RestError } from '@/services/rest/restClient';
import { actions, type Id, type Taken } from '@/state';

const SIDE = 300;

const upload = (user_id: Id, avatar: FormFile) =>
  postRequest(
    'employee/update-avatar',
    new Form([
      ['userId', user_id],
      ['resize[0]', SIDE],
      ['resize[1]', SIDE],
      ['avatar', avatar],
    ]),
  );

/** The callback also runs if the upload has failed, because the caller waits for it. */
export function* postAvatar({ data, callback }: Taken<'POST_AVATAR_REQUEST'>) {
  const { user_id, path, type, alertModalProps } = data;
  const { formatMessage } = getIntl();
  const tell = (content: string) => put(actions.showModal({ ...alertModalProps, content }));
  const avatar = yield* call(buildFile, String(user_id), path, type);
  if (avatar) {
    try {
      yield* call(upload, user_id, avatar);
      yield* put(actions.changeAvatarVersion());
    } catch (error) {
      // Returning here skips the callback at the end, so it runs once and not twice.
      if (isTold(error)) return callback?.();
      // A refusal with a code other than 0 is shown in the service's own words.
      if (error instanceof RestError && error.error_code) yield* tell(error.message);
      else tellFailure(error, true);
    }
  } else {
    yield* tell(formatMessage(Messages.cannot_read_file, { name: path.replace(/^.*\//, '') }));
  }
  callback?.();
}
