import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import {
  isGone,
  isTold,
  isUnclear,
  isWithoutNetwork,
  markHarmless,
  mayRepeat,
  RestError,
} from '../rest/restError';
import { closeNotice, showBriefMessage } from '.';
import { announce, announceAnyway } from './announce';

/** Whether no answer arrived. The service may have carried out the request all the same. */
export const isLost = (error: unknown) =>
  isWithoutNetwork(error) || (error instanceof Error && /timed out/.test(error.message));

/** Stops what was to be sent before it leaves the device. The message tells the user why. */
export class NotSent extends Error {
  constructor(message: string) {
    super(message);
    markHarmless(this);
  }
}

/** A message for the user about a failed call that is safe to repeat. No try brings back what was deleted. */
export function explainFailure(error: unknown) {
  if (error instanceof RestError && error.error_code) return error.message;
  if (isGone(error)) return getIntl().formatMessage(Messages.no_longer_there);
  return getIntl().formatMessage(isLost(error) ? Messages.no_network_description : Messages.something_wrong);
}

/**
 * Tells the user why a request has failed, unless the REST client has already done so. Set `isRepeatable` if
 * sending the same request again does no harm.
 */
export function tellFailure(error: unknown, isRepeatable = mayRepeat(error)) {
  if (isTold(error)) return;
  if (error instanceof NotSent) return announce(error.message);
  if (isUnclear(error) && !isRepeatable) {
    // Don't suggest trying again: the service could carry out the request twice. An alert that is open may do so.
    closeNotice();
    return announceAnyway(getIntl().formatMessage(Messages.outcome_unknown));
  }
  if (error instanceof RestError) return announce(explainFailure(error));
  const { formatMessage } = getIntl();
  showBriefMessage(
    isRepeatable ? explainFailure(error) : `${formatMessage(Messages.not_sent)} ${explainFailure(error)}`,
  );
}
