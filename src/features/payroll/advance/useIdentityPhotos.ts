import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Messages } from '@/messages/common';
import type { FormFile } from '@/platform/files/form';
import { discardIdentityPhoto } from '@/services/files/identityPhotos';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { useIntl } from '@/ui/intl';
import { prepare } from './identityFiles';

/** The names of the files, as the service expects them. */
const names = {
  portrait: 'avatar_file',
  front: 'front_document_pic_file',
  back: 'back_document_pic_file',
} as const;
export type Side = keyof typeof names;

/** The photos of a form, which are gone with it. */
export function useIdentityPhotos() {
  const { formatMessage } = useIntl();
  const [photos, setPhotos] = useState<{ readonly [S in Side]?: FormFile }>({});
  const isOpen = useRef(true);
  const discardAll = useEffectEvent(() => {
    for (const { uri } of Object.values(photos)) void discardIdentityPhoto(uri);
  });
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      discardAll();
    };
  }, []);

  async function add(side: Side, taken: string) {
    const photo = await behindSpinner(prepare(names[side], taken)).catch(notify);
    if (!photo) return showBriefMessage(formatMessage(Messages.something_wrong));
    const former = photos[side];
    if (former) void discardIdentityPhoto(former.uri);
    if (isOpen.current) setPhotos(held => ({ ...held, [side]: photo }));
    else void discardIdentityPhoto(photo.uri);
  }
  return { photos, add };
}
