import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { HttpReply, HttpRequest } from '@/platform/network/http.types';
import { actions } from '@/state';
import { showBriefMessage } from '../notices';
import { showFailure } from '../notices/serviceAlerts';
import { getStore } from '../store';
import { markTold, RestError } from './restError';
import { statusOf } from './restReply';

const hideSpinner = () => getStore().dispatch(actions.hideSpinner());

function explainStatus(reason: string, { status }: HttpReply) {
  const { formatMessage } = getIntl();
  return {
    title: formatMessage(Messages.sorry_somethingwrong),
    content: `${formatMessage(Messages.something_wrong)}\n${formatMessage(Messages.error_info)} ${reason} (${status})`,
  };
}

async function tellRefusal(error: RestError, quiet = false) {
  const { response, error_code } = error;
  const isUnauthorized = response?.status === 401;
  const isGrave = error_code === 400 || error_code === 403;
  if (isUnauthorized || isGrave || (response && !quiet)) hideSpinner();
  if (quiet || isUnauthorized || !(response || isGrave)) return error;
  await showFailure(response ? explainStatus(error.message, response) : { content: error.message });
  return markTold(response ? new RestError(statusOf(response), error) : error);
}

const isWithoutNetwork = ({ message }: Error) =>
  /Unable to resolve host|Network request failed/.test(message);

interface Call {
  readonly method: HttpRequest['method'];
  readonly quiet?: boolean;
}

/**
 * Shows the alert or the notice that some failures need, and returns the error once the user has closed the
 * alert. Time-outs are left to the caller, who knows what they mean.
 */
export async function tellError(error: Error, { method, quiet }: Call) {
  if (error instanceof RestError) return tellRefusal(error, quiet);
  if (!quiet && (method === 'GET' || method === 'POST') && isWithoutNetwork(error))
    showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
  return error;
}
