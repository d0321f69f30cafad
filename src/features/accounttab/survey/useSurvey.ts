import { useState } from 'react';
import { createOnce } from '@/records/createOnce';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { uncheckedPath } from '@/services/rest/endpoints';
import { getRequest } from '@/services/rest/restClient';
import type { SurveyRecord } from '../endpoints';
import { storePage } from '../storePage';
import { type Answers, toSent } from './answers';

async function sendAnswers(
  { id, code, actions: { api_callback = '', method } = {} }: SurveyRecord,
  answers: Answers,
) {
  const path = uncheckedPath(api_callback);
  const sent = toSent(answers);
  const { data } = await (method === 'get'
    ? getRequest(path, { id, answers: JSON.stringify(sent), code }, { isWriting: true })
    : createOnce(path, { id, answers: sent, code }));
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
