import { useState } from 'react';
import { back, type PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { useRecord } from '@/ui/useRecord';
import { useSubmit } from '@/ui/useSubmit';
import { storePage } from '../storePage';
import { type Answers, type Question, toSent } from './answers';

interface SurveyRecord {
  readonly id: Id;
  readonly code: string;
  readonly name: string;
  readonly is_required?: number | boolean;
  /** HTML. */
  readonly content_header?: string;
  /** Thanks for the answers. */
  readonly content_footer?: string;
  readonly questions?: readonly Question[];
  readonly actions?: {
    /** Where the answers go, relative to the REST base URL. */
    readonly api_callback?: string;
    readonly method?: string;
    readonly is_go_to_store?: number | boolean;
    /** On the button that closes the survey. */
    readonly name?: string;
  };
}

function sendAnswers(
  { id, code, actions: { api_callback = '', method } = {} }: SurveyRecord,
  answers: Answers,
) {
  const sent = toSent(answers);
  return method === 'get'
    ? getRequest(api_callback, { id, answers: JSON.stringify(sent), code }, { isWriting: true })
    : postRequest(api_callback, { id, answers: sent, code });
}

export function useSurvey({ componentId, survey_code }: PropsOf<'MODAL_SURVEY'>) {
  const survey = useRecord<SurveyRecord>('survey/get-survey-by-code', {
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
      onSent(reply) {
        if (!reply.data) return;
        setThanked(true);
        if (actions?.is_go_to_store && storePage) void openLink(storePage);
      },
      creation: {},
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
