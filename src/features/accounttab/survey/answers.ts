import type { Id } from '@/state';

interface Choice {
  readonly id: Id;
  readonly name: string;
  /** Choosing it asks for a comment. */
  readonly show_suggest?: number | boolean;
}

export interface Question {
  readonly id: Id;
  readonly name: string;
  /** "radio", "checkbox", "text_area", "number_input"; any other is a line of text. */
  readonly type: string;
  readonly is_required?: number | boolean;
  readonly answers?: readonly Choice[];
}

export interface Answer {
  readonly id: Id;
  readonly type: string;
  readonly answer: Id | readonly Id[];
  /** For check boxes, how many of the chosen ones ask for a comment. */
  readonly show_suggest?: number | boolean;
  readonly suggest?: string;
}

/** By the id of the question. */
export type Answers = Readonly<Record<string, Answer>>;

export const chosenIn = ({ answer }: Partial<Answer> = {}): readonly Id[] =>
  Array.isArray(answer) ? answer : [];

const withAnswer = (
  answers: Answers,
  { id, type }: Question,
  changes: Omit<Answer, 'id' | 'type'>,
): Answers => ({
  ...answers,
  [id]: { ...answers[id], id, type, ...changes },
});

export const write = (answers: Answers, question: Question, answer: string) =>
  withAnswer(answers, question, { answer });

export const chooseOne = (answers: Answers, question: Question, { id, show_suggest }: Choice) =>
  withAnswer(answers, question, { answer: id, show_suggest });

export function toggle(answers: Answers, question: Question, { id, show_suggest }: Choice) {
  const known = answers[question.id];
  const chosen = chosenIn(known);
  const isChosen = chosen.includes(id);
  const asking = Number(known?.show_suggest ?? 0);
  const change = Number(Boolean(show_suggest)) * (isChosen ? -1 : 1);
  return withAnswer(answers, question, {
    answer: isChosen ? chosen.filter(one => one !== id) : [...chosen, id],
    show_suggest: asking + change,
  });
}

export function comment(answers: Answers, { id }: Question, suggest: string): Answers {
  const known = answers[id];
  return known ? { ...answers, [id]: { ...known, suggest } } : answers;
}

/** Comments whose field is hidden again are left out. */
export const toSent = (answers: Answers) =>
  Object.values(answers).map(({ suggest, ...answer }) =>
    answer.show_suggest ? { ...answer, suggest } : answer,
  );
