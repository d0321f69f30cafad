import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { announce } from './announce';
import { closeNotice, showBriefMessage } from './notices';
import { RestError } from './restError';

/** No answer came. The service may have acted all the same. */
export const isLost = (error: unknown) =>
  error instanceof Error && /timed out|Unable to resolve host|Network request failed/.test(error.message);

/** Why a call has failed that may be made again, in words for people. */
export function explainFailure(error: unknown) {
  if (error instanceof RestError && error.error_code) return error.message;
  return getIntl().formatMessage(isLost(error) ? Messages.no_network_description : Messages.something_wrong);
}

/** Tells why something that was sent has not come to its end, unless the REST client has told it. */
export function tellFailure(error: unknown, isRepeatable = false) {
  if (error instanceof RestError) {
    if (!error.isTold) announce(explainFailure(error));
  } else if (isRepeatable) {
    showBriefMessage(explainFailure(error));
  } else {
    // To ask for another try could make the service act twice.
    closeNotice();
    announce(getIntl().formatMessage(Messages.outcome_unknown));
  }
}
