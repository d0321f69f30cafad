/*
 * Checks when a form asks before it closes. A small form is registered as a screen, and each case
 * pushes it, runs its steps and goes back. The form must then be gone, or still be there after
 * "Keep editing" and go after "Discard". The fields report to the guard of the page, while
 * `useEdits` compares the values.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { getShown, navigation, registerLoaded } from '@/platform/navigation';
import { goBack, settle, useDialogHost } from '../../../tests/dialogHost';
import { press } from '../../../tests/press';
import { AppButton } from '../buttons/Button';
import { CheckBox } from '../fields/CheckBox';
import { SwitchRow } from '../fields/SwitchRow';
import { FormPage } from '../pages/FormPage';
import { FormButton } from './FormButton';
import { FormInput } from './FormInput';
import { useEdits } from './useEdits';

useDialogHost();

/**
 * What the form opens with; a form that is back at these values has nothing to lose, unless it was
 * saved in between.
 */
const EMPTY = { name: '', shift: '', isNightly: false, isPaid: false };

registerLoaded('FORM', ({ componentId }: { readonly componentId: string }) => {
  const { values, change, asksToClose, edits } = useEdits(EMPTY);
  // Folding unmounts the name field, while its value stays in `useEdits`.
  const [isFolded, setFolded] = useState(false);
  // Makes the current values the ones that later changes are compared with.
  const save = () => edits.show?.({ shown: values, changes: {} });
  return (
    <FormPage componentId={componentId} title="Form" asksToClose={asksToClose}>
      {!isFolded && <FormInput label="Name" value={values.name} onChangeText={name => change({ name })} />}
      <FormButton label="Shift" value={values.shift} onPress={() => change({ shift: 'Night' })} />
      <CheckBox label="Paid" checked={values.isPaid} onToggle={isPaid => change({ isPaid })} />
      <SwitchRow label="Nightly" isOn={values.isNightly} onToggle={isNightly => change({ isNightly })} />
      <AppButton label="Load" onPress={() => change({ name: 'An' })} />
      <AppButton label="Fold" onPress={() => setFolded(true)} />
      <AppButton label="Save" onPress={save} />
    </FormPage>
  );
});

/**
 * Finds the field by its label, so it can't be used after "Fold".
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Name'), text);

type Case = readonly [form: string, asks: boolean, steps: readonly (() => unknown)[]];

// "Load" changes the name without a field being edited, so it doesn't ask. After typing "B" and
// saving, an empty name does ask: it equals the value at the start, but no longer the saved "B".
test.each<Case>([
  ['as it was opened', false, []],
  ['with a value that the app has filled in', false, [() => press('Load')]],
  ['with a text that was deleted again', false, [() => type('B'), () => type('')]],
  ['with a text', true, [() => type('B')]],
  ['with a choice', true, [() => press('Shift')]],
  ['with a tick', true, [() => press('Paid', 'checkbox')]],
  ['with a switch that was turned on', true, [() => press('Nightly', 'switch')]],
  [
    'with a switch that was turned off again',
    false,
    [() => press('Nightly', 'switch'), () => press('Nightly', 'switch')],
  ],
  ['with a text in a part that is folded', true, [() => type('B'), () => press('Fold')]],
  ['that has been saved', false, [() => type('B'), () => press('Save')]],
  ['changed since it was saved', true, [() => type('B'), () => press('Save'), () => type('C')]],
  ['changed back since it was saved', true, [() => type('B'), () => press('Save'), () => type('')]],
])('a form %s asks before it closes: %s', async (_, asks, steps) => {
  act(() => navigation.push('second', { id: 'FORM', name: 'FORM' }));
  await settle();
  // One after the other, since a step may rely on what the last one rendered.
  for (const step of steps) await step();
  goBack();
  if (asks) await press('Keep editing');
  // An entry that is still there proves that going back was held up.
  expect(getShown().entries.some(({ id }) => id === 'FORM')).toBe(asks);
  if (!asks) return;
  // The form has to ask again after "Keep editing", or there would be no "Discard" to press.
  goBack();
  await press('Discard');
  expect(getShown().entries.some(({ id }) => id === 'FORM')).toBe(false);
});
