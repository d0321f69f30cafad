import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Camera } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/pins';
import type { Fix } from '@/platform/position/types';
import { createOnce } from '@/records/createOnce';
import { useSubmit } from '@/records/useSubmit';
import { discardPhoto, openCamera } from '@/services/device/camera';
import type { Attachment } from '@/services/files/attachment';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { selectors } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { FileTiles } from '@/ui/files/FileTiles';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { LocationMapCard } from '../LocationMapCard';
import { toPinForm } from './toPinForm';

/** Adds photos, a note and the current position to the open clock-in. */
export default function PinForm({ componentId, clockInOutStatus }: PropsOf<'PIN_CLOCK_MODAL'>) {
  const { formatMessage } = useIntl();
  const status = useSelector(selectors.getClockInOutStatus) ?? clockInOutStatus;
  const [photos, setPhotos] = useState<readonly Attachment[]>([]);
  const [note, setNote] = useState('');
  const [fix, setFix] = useState<Fix>();
  const { busy, submit } = useSubmit();
  const discardAll = useEffectEvent(() => photos.forEach(discardPhoto));
  useEffect(() => () => discardAll(), []);

  async function takePhoto() {
    // Leaving the camera is an answer too.
    const photo = await openCamera({ useFrontCamera: true }).catch(() => undefined);
    if (photo) setPhotos(taken => [...taken, { path: photo.path, filename: photo.name, mime: photo.mime }]);
  }

  async function post() {
    // Somebody else may have ended the shift, and the last record is that then.
    const id = status.clock_type === 'clock_out' ? status.timekeeper_log?.id : undefined;
    if (!id) throw new NotSent(formatMessage(Messages.no_open_clock_in));
    return createOnce('shift/pin-shift', await toPinForm({ id, photos, note, fix }));
  }
  const send = () =>
    submit(() => behindSpinner(post()), {
      onSent() {
        back(componentId);
        showBriefMessage(formatMessage(Messages.save_success));
      },
    });

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.pin)}
      asksToClose={photos.length > 0 || note !== ''}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress: send }]}
    >
      <LocationMapCard showCurrentUser onLocationUpdate={setFix} />
      <FormTextArea
        label={formatMessage(Messages.add_note)}
        placeholder={formatMessage(Common.type_content)}
        value={note}
        onChangeText={setNote}
      />
      {photos.length > 0 && (
        <FileTiles
          files={photos}
          onRemove={photo => {
            setPhotos(taken => taken.filter(other => other !== photo));
            discardPhoto(photo);
          }}
        />
      )}
      <AppButton bordered label={formatMessage(Camera.take_a_photo)} onPress={takePhoto} />
    </FormPage>
  );
}
