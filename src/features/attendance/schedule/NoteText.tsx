import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workSchedule';
import { openLink } from '@/services/navigation/openLink';
import { askWhether } from '@/services/notices/ask';
import { TextLink } from '@/ui/buttons/Link';
import { Text } from '@/ui/Text';

const LINK = /(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)]|\+?\d[\d .-]{7,}\d)/i;

/** Whatever a note leads to opens only after a question, because anybody may have written it. */
async function follow(target: string) {
  const { formatMessage } = getIntl();
  const isPage = /^http/i.test(target);
  const content = isPage
    ? formatMessage(Messages.open_link, { link: target })
    : formatMessage(Messages.call_number, { number: target });
  const isSure = await askWhether({
    content,
    leftButtonText: formatMessage(Common.ok),
    rightButtonText: formatMessage(Common.cancel),
  });
  if (isSure) await openLink(isPage ? target : `tel:${target.replace(/[ .-]/g, '')}`);
}

/** A text in which web addresses and phone numbers can be pressed. */
export const NoteText = ({ text }: { readonly text: string }) => (
  <Text look="note" color="neutral80">
    {text.split(LINK).map((part, at) =>
      at % 2 ? (
        <TextLink key={at} look="note" onPress={() => void follow(part)}>
          {part}
        </TextLink>
      ) : (
        part
      ),
    )}
  </Text>
);
