import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { HttpReply, HttpRequest } from '@/platform/network/http.types';
import { actions } from '@/state';
import { showBriefMessage } from '../notices';
import { explainFailure } from '../notices/failures';
import { showFailure } from '../notices/serviceAlerts';
import { isSignedIn } from '../session';
import { getStore } from '../store';
import { isUnclear, isWithoutNetwork, markTold, RestError } from './restError';
import { statusOf } from './restReply';

const hideSpinner = () => getStore().dispatch(actions.hideSpinner());

function explainStatus(error: RestError, { status }: HttpReply) {
  const { formatMessage } = getIntl();
  const details = `${formatMessage(Messages.error_info)} ${error.message} (${status})`;
  return {
    title: formatMessage(Messages.sorry_somethingwrong),
    content: `${explainFailure(error)}\n${details}`,
  };
}

async function tellRefusal(error: RestError, quiet = false) {
  const { response, error_code } = error;
  const isUnauthorized = response?.status === 401;
  const isGrave = error_code === 400 || error_code === 403;
  if (isUnauthorized || isGrave || (response && !quiet)) hideSpinner();
  if (quiet || isUnauthorized || !(response || isGrave)) return error;
  await showFailure(response ? explainStatus(error, response) : { content: error.message });
  if (response) error.message = statusOf(response);
  return markTold(error);
}

interface Call {
  readonly method: HttpRequest['method'];
  readonly quiet?: boolean;
}

/**
 * Shows the alert or the notice that some failures need, and returns the error once the user has closed the
 * alert. What has no clear outcome is left to the caller, who knows whether it may be repeated.
 */
export async function tellError(error: Error, { method, quiet }: Call) {
  // Signing in again does no harm.
  const isLeft = isSignedIn() && isUnclear(error);
  if (error instanceof RestError) return isLeft ? error : tellRefusal(error, quiet);
  if (!quiet && (method === 'GET' || method === 'POST') && isWithoutNetwork(error))
    showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
  return error;
}
