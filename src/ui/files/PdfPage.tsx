/*
 * Fetches the PDF of a form as soon as the screen opens and, outside browsers, hands it straight
 * to the viewer. Once that load is done, the page offers a button that opens the document again,
 * or for the first time in a browser. The fetch and the opening share one name and one URL.
 */
import { Platform } from 'react-native';
import { CustomIcon } from '@/icons/CustomIcon';
import { IconDeviceWeb } from '@/icons/security';
import { Messages } from '@/messages/files';
import { addresses } from '@/platform/config';
import { keptFiles } from '@/platform/files/keptFiles';
import { useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import type { ScreenProps } from '@/services/navigation';
import { share } from '@/services/navigation/share';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { CardPage } from '../pages/CardPage';
import { Loaded } from '../states/Loaded';
import { PageState } from '../states/PageState';

/**
 * Adds the props of this screen to the shared list, from which the component below takes their
 * type.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    PDF_MODAL: { readonly form: { readonly _id: string } };
  }
}

const NAME = 'document.pdf';

/** Opens the document of a form in the system's viewer; in browsers that takes a press. */
export default function PdfPage({
  componentId,
  form,
}: ScreenProps['PDF_MODAL'] & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  // The id is escaped to stay one segment of the path: "a/b" becomes "a%2Fb".
  const addressOf = (page: string) =>
    `${addresses.documents}api/form/${page}/${encodeURIComponent(form._id)}`;
  const url = addressOf('to-invoice');
  const open = () => keptFiles.open(NAME, url, 'application/pdf');
  const { submit } = useSubmit();
  const fetchAndOpen = async () => {
    // Has to end before the file is opened; if it fails, `open` isn't reached. Progress isn't
    // shown here.
    await keptFiles.fetch(NAME, url, () => {});
    if (Platform.OS !== 'web') await open();
    return true;
  };
  const load = useLoad(fetchAndOpen, url, { isFixed: true });
  const button = {
    label: formatMessage(Messages.share),
    icon: <CustomIcon name="share-arrow" size={24} />,
    // Shares the address of another page for the same form, not the fetched file.
    onPress: () => share(addressOf('social-share')),
  };
  return (
    <CardPage componentId={componentId} title="PDF" buttons={[button]}>
      <Loaded load={load}>
        {() => (
          <PageState
            drawing={<IconDeviceWeb width={64} height={64} color={theme.colorPrimary} />}
            title={NAME}
            button={{
              label: formatMessage(Messages.open),
              onPress: () => submit(open, { onSent: () => {}, isRepeatable: true }),
            }}
          />
        )}
      </Loaded>
    </CardPage>
  );
}
