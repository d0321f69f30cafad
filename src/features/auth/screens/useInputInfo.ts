/*
 * Holds the state of a sheet that asks for several details one at a time. `step` selects the
 * current input, while the answers are collected by key in `values`. Each call of `next` checks
 * the current answer and then moves on, or after the last input closes the sheet and hands
 * everything over.
 */
import { useEffect, useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/account';
import { back } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { hideSpinner } from '@/services/notices/overlays';
import { isVietnamesePhoneNumber } from '@/services/words/phoneNumber';
import { selectors } from '@/state';
import { answering } from '@/ui/dialogs/answering';
import { useRequired } from '@/ui/dialogs/useRequired';
import { useIntl } from '@/ui/intl';

export interface InputDescriptor {
  /** The key of the answer in what `onFinish` gets. */
  readonly key: string;
  readonly label: string;
  readonly placeholder?: string;
  readonly type?: 'textInput' | 'phone-pad';
  readonly keyboardType?: KeyboardTypeOptions;
  readonly required?: boolean;
  readonly disabled?: boolean;
  readonly defaultValue?: string;
}

type Values = Readonly<Record<string, string>>;

export interface InputInfoProps {
  readonly inputArray: readonly InputDescriptor[];
  /** Called after the sheet has closed, with the answers by key and the dial code as `phone_code`. */
  readonly onFinish: (values: Values & { readonly phone_code: string }) => void;
}

/**
 * Inputs without a default, or with an empty one, get no key: a phone with '0901000002' and a name
 * without a default give just `{ phone: '0901000002' }`.
 */
const given = (inputs: readonly InputDescriptor[]): Values =>
  Object.fromEntries(inputs.flatMap(({ key, defaultValue }) => (defaultValue ? [[key, defaultValue]] : [])));

/** Asks for one detail after the other. */
export function useInputInfo({ inputArray, onFinish }: InputInfoProps, componentId: string) {
  const { formatMessage } = useIntl();
  const phone_code = useSelector(selectors.getDialCodeByLocation);
  // Defaults are read on the first render only, so a later change of `inputArray` doesn't
  // overwrite what was typed.
  const [values, setValues] = useState(() => given(inputArray));
  const [step, setStep] = useState(0);
  // Undefined for an empty `inputArray`; `next` then skips both checks and finishes.
  const input = inputArray[step];
  const value = (input && values[input.key]) ?? '';
  const answer = useRequired(value, formatMessage(Messages.please_enter_required_field));
  useEffect(hideSpinner, []);

  // Going back comes first, so that a screen opened by `onFinish` isn't the one that gets closed.
  // `phone_code` is spread last and wins over an answer with the same key.
  const finish = answering(componentId)(() => {
    back(componentId);
    onFinish({ ...values, phone_code });
  });

  function next() {
    // An empty number passes here, since it is up to `required` whether it may be left out.
    if (input?.key === 'phone' && phone_code === '84' && value && !isVietnamesePhoneNumber(value))
      return announce(formatMessage(Messages.is_not_phone_number));
    if (input?.required && !answer.check()) return;
    // With three inputs, steps 0 and 1 move on and step 2 finishes.
    if (step < inputArray.length - 1) return setStep(step + 1);
    finish();
  }

  return {
    step,
    input,
    value,
    answer: answer.field,
    type: (text: string) => input && setValues({ ...values, [input.key]: text }),
    next,
  };
}
