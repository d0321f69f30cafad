import { showBriefMessage } from '@/services/notices';

export const doNothing = () => undefined;
export const showAnswer = (answer: unknown) => showBriefMessage(JSON.stringify(answer) ?? 'done');
