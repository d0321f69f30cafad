import { tellStored } from '@/records/stored';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest } from '@/services/rest/restClient';

/**
 * Tells the service that the user has accepted the terms with this key, and resolves to whether it knows. If not, it
 * asks again another time, but that doesn't stop the user.
 */
export const acceptTerms = (key: string) =>
  postRequest('salary-loan/update-agreement', { key, check: 1 }, { quiet: true }).then(
    ({ data }) => {
      if (data) tellStored('agreement');
      return Boolean(data);
    },
    error => {
      notify(error);
      return false;
    },
  );
