import { type ClockRefusal, isRefusal, wordsOf } from '@/effects/clock/refusal';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { Form } from '@/platform/files/form';
import { discardPhoto, openCamera } from '@/services/device/camera';
import { getBssid, getSSID } from '@/services/device/wifi';
import { readFile } from '@/services/files/fileParts';
import { askWhether } from '@/services/notices/ask';
import { withoutSpinner } from '@/services/notices/overlays';
import type { BodyOf, ReplyOf } from '@/services/rest/endpoints';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';

export type HelpPath =
  | 'employee/on-working'
  | 'shift/check-in-out-shift'
  | 'shift/uncheckin-uncheckout-shift'
  | 'shift/admin-clock-in-out-by-qrcode';

type HelpReply<P> = ApiResponse<ReplyOf<'POST', P>>;

/** Leaving the camera is an answer too. */
const takePhoto = () => openCamera({ useFrontCamera: true }).catch(() => undefined);

/** Tells why the service has refused. Resolves to a photo if that can help, and the user has taken one. */
async function seekPhoto(refusal: ClockRefusal, name?: string) {
  const { formatMessage } = getIntl();
  const { is_image } = refusal;
  const isRead = await askWhether({
    title: formatMessage(Messages.announcement),
    content: wordsOf(refusal, Messages.something_wrong),
    note: name,
    leftButtonText: formatMessage(Messages.ok),
    rightButtonText: is_image ? formatMessage(Messages.cancel) : undefined,
  });
  return isRead && is_image ? takePhoto() : undefined;
}

/**
 * Resolves to the answer once the service has accepted the form, if need be with a photo; else to undefined. Others may be
 * on their way, so a refusal shows the employee's `name`. `check` throws if the form may no longer go out: taking a photo
 * delays it.
 */
export async function postForOther<P extends HelpPath>(
  path: P,
  form: Form,
  name?: string,
  check?: () => void,
): Promise<HelpReply<P> | undefined> {
  check?.();
  const reply = await postRequest(path, form as BodyOf<'POST', P>);
  const data = reply.data as ClockRefusal | undefined;
  if (!data) throw new Error('No record in the reply');
  if (!isRefusal(data)) return reply;
  const photo = await withoutSpinner(() => seekPhoto(data, name));
  if (!photo) return;
  try {
    return await postForOther(path, form.set('image', await readFile(photo)), name, check);
  } finally {
    discardPhoto(photo);
  }
}

/** The Wi-Fi network of this device, and that this isn't the clock event of its user. */
export async function readHelper() {
  const [bssid, ssid] = [await getBssid(), await getSSID()];
  return {
    network: [
      ['bssid', bssid ?? ''],
      ['ssid', ssid ?? ''],
    ] as const,
    marks: [
      ['is_help_check_shift', 1],
      ['is_from_admin', 1],
    ] as const,
  };
}
