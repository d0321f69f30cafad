/*
 * Opens a dialog that leads to the store page on OK and gives the dissatisfied the support
 * contacts as links within the sentence.
 */
import { Fragment } from 'react';
import { Platform } from 'react-native';
import { Messages } from '@/messages/aboutApp';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { config } from '@/platform/config';
import { gotoRoute } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { TextLink } from '@/ui/buttons/Link';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { storePage } from '../storePage';

/**
 * Put into the translated sentence in place of the contacts and then used to split it there, so a
 * translation must not hold a line break of its own.
 */
const MARK = '\n';

/**
 * A contact that isn't configured is left out. With both, the word for "or" stands before the
 * second; with one, it doesn't appear.
 */
const contacts = [
  ['mailto:', config.SUPPORT_EMAIL],
  ['tel:', config.SUPPORT_PHONE],
].filter(([, contact]) => contact);

function RatingText() {
  const { formatMessage } = useIntl();
  // A sentence such as "Write to {contact} please" gives "Write to " and " please", and the links
  // are drawn between the two.
  const [before, after] = formatMessage(Messages.rating_unsatisfied, { contact: MARK }).split(MARK);
  const store = Platform.OS === 'ios' ? 'App Store' : 'Google Play';
  return (
    <>
      <Text align="center">
        {before}
        {contacts.map(([scheme, contact], at) => (
          <Fragment key={scheme}>
            {at > 0 && ` ${formatMessage(Messages.or)} `}
            <TextLink onPress={() => void openLink(`${scheme}${contact}`)}>{contact}</TextLink>
          </Fragment>
        ))}
        {after}
      </Text>
      <Text align="center">{formatMessage(Messages.rating_satisfied, { store })}</Text>
    </>
  );
}

/** Asks for a rating in the store, and the dissatisfied for their opinion. */
export function askForRating() {
  const { formatMessage } = getIntl();
  gotoRoute('CUSTOM_CONFIRM_MODAL', {
    content: <RatingText />,
    leftButtonText: formatMessage(Common.ok),
    onPressLeftButton: () => void openLink(storePage),
    rightButtonText: formatMessage(Common.close),
  });
}
