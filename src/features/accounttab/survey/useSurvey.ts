import { useState } from 'react';
import { createOnce } from '@/records/createOnce';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { uncheckedPath } from '@/services/rest/endpoints';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { SurveyRecord } from '../endpoints';
import { storePage } from '../storePage';
import { type Answers, toSent } from './answers';

const isEmpty = (answers: Answers) => Object.keys(answers).length === 0;

async function sendAnswers(
  { id, code, actions: { api_callback = '', method } = {} }: SurveyRecord,
  answers: Answers,
) {
  const path = uncheckedPath(api_callback);
  const body = { id, answers: toSent(answers), code };
  async function send() {
    if (method === 'get')
      return getRequest(path, { ...body, answers: JSON.stringify(body.answers) }, { isWriting: true });
    // Who ignores the survey isn't asked about that later.
    return isEmpty(answers) ? postRequest(path, body) : createOnce(path, body);
  }
  const { data } = await send();
  if (!data) throw new Error('No record in the reply');
}

export function useSurvey({ componentId, survey_code }: PropsOf<'MODAL_SURVEY'>) {
  const survey = useRecord('survey/get-survey-by-code', {
    source: 'hoxly_survey',
    code: survey_code,
  });
  const [answers, setAnswers] = useState<Answers>({});
  const [isThanked, setThanked] = useState(false);
  const { busy, submit } = useSubmit();
  const { actions } = survey.data ?? {};

  async function send(given: Answers) {
    const { data } = survey;
    if (!data?.actions?.api_callback) return;
    await submit(() => sendAnswers(data, given), {
      onSent() {
        setThanked(true);
        if (actions?.is_go_to_store && storePage) void openLink(storePage);
      },
      isRepeatable: isEmpty(given),
    });
  }

  return {
    survey,
    answers,
    setAnswers,
    isThanked,
    busy,
    send: actions?.api_callback && !isThanked ? () => send(answers) : undefined,
    ignore() {
      back(componentId);
      void send({});
    },
  };
}
