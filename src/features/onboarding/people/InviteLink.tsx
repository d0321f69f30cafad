/*
 * Shows the company's invite link, or a button to generate one where there is none. A single load
 * holds the link, and both generating and closing write their outcome back into it, so the card
 * and the buttons follow from whether it has a url. Any step that generates reads the service
 * first, because a link that has already been shared must stay valid.
 */
import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/invitations';
import { useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import type { PropsOf } from '@/services/navigation';
import { share } from '@/services/navigation/share';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest } from '@/services/rest/restClient';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { Card } from '@/ui/cards/Card';
import { copyText } from '@/ui/cards/copyText';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';

const PATH = 'auth/shared-link/';

/**
 * Both operations change something on the service although they go out as GET requests, hence the
 * isWriting mark.
 */
const change = (operation: 'generate' | 'close') =>
  getRequest(`${PATH}${operation}`, undefined, { isWriting: true });

/**
 * An answer without data becomes an empty object. Its url is then undefined, which the page takes
 * as "no link yet"; a failed request rejects instead, and so isn't mistaken for a missing link.
 */
const read = async () => (await getRequest(`${PATH}get`, undefined, { quiet: true })).data ?? {};

/** A colleague may have made a link and shared it since, which would end with a new one. */
async function findOrGenerate() {
  // Reading first also makes the step repeatable: if a link was generated but the reply got lost,
  // the second attempt finds that link here and returns it instead of generating another.
  const found = await read();
  return found.url ? found : ((await change('generate')).data ?? {});
}

function useInviteLink() {
  const { formatMessage } = useIntl();
  const link = useLoad(read, '');
  const { busy, submit } = useSubmit();

  // The found or generated link goes straight into the load, so the page switches to the link card
  // without another read.
  const generate = () => submit(findOrGenerate, { onSent: link.put, isRepeatable: true });

  async function close() {
    // Closing ends a link that people may already have received, so it waits for a yes. Any falsy
    // answer leaves the link as it is.
    const isSure = await askWhether({
      title: formatMessage(Messages.close_shared_link),
      content: formatMessage(Messages.do_you_want_close_shared_link),
      modalType: 'warning',
      danger: true,
      leftButtonText: formatMessage(Common.yes),
      rightButtonText: formatMessage(Common.no),
    });
    if (!isSure) return;
    // With data in the reply the link is emptied on the spot, and the generate button comes back.
    // Without data the reply doesn't show what became of the link, so it is read again.
    await submit(() => behindSpinner(change('close')), {
      onSent: ({ data }) => (data ? link.put({}) : link.retry()),
      isRepeatable: true,
    });
  }

  return { link, busy, generate, close };
}

/** One link with which people ask to join the company. */
export default function InviteLink({ componentId }: PropsOf<'SHARE_LINK_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { link, busy, generate, close } = useInviteLink();
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.invite_link)} load={link}>
      <Card>
        <Text role="heading" look="title">
          {formatMessage(Messages.save_time_adding_team)}
        </Text>
        <Text>{formatMessage(Messages.simply_share_this_link)}</Text>
      </Card>
      <Loaded load={link}>
        {({ url }) =>
          url ? (
            <Card>
              <Pressable onPress={() => void copyText(url)} style={styles.link}>
                <Text color="primary" numberOfLines={1}>
                  {url}
                </Text>
              </Pressable>
              <AppButton label={formatMessage(Messages.share_link)} onPress={() => void share(url)} />
              <AppButton
                borderedError
                busy={busy}
                label={formatMessage(Messages.close_shared_link)}
                onPress={close}
              />
            </Card>
          ) : (
            <AppButton busy={busy} label={formatMessage(Messages.generate_link)} onPress={generate} />
          )
        }
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.colorPrimary20,
  },
});
