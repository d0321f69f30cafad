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

useDialogHost();

registerLoaded('FORM', ({ componentId }: { readonly componentId: string }) => {
  const [name, setName] = useState('');
  const [shift, setShift] = useState<string>();
  const [isNightly, setNightly] = useState(false);
  const [isPaid, setPaid] = useState(false);
  const [saves, setSaves] = useState(0);
  const [isFolded, setFolded] = useState(false);
  return (
    <FormPage componentId={componentId} title="Form" saves={saves}>
      {!isFolded && <FormInput label="Name" value={name} onChangeText={setName} />}
      <FormButton label="Shift" value={shift} onPress={() => setShift('Night')} />
      <CheckBox label="Paid" checked={isPaid} onToggle={setPaid} />
      <SwitchRow label="Nightly" isOn={isNightly} onToggle={setNightly} />
      <AppButton label="Load" onPress={() => setName('An')} />
      <AppButton label="Fold" onPress={() => setFolded(true)} />
      <AppButton label="Save" onPress={() => setSaves(saves + 1)} />
    </FormPage>
  );
});

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Name'), text);

type Case = readonly [form: string, asks: boolean, steps: readonly (() => unknown)[]];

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
  ['that has been saved', false, [() => type('B'), () => press('Save'), () => press('Load')]],
  ['changed since it was saved', true, [() => type('B'), () => press('Save'), () => type('C')]],
])('a form %s asks before it closes: %s', async (_, asks, steps) => {
  act(() => navigation.push('second', { id: 'FORM', name: 'FORM' }));
  await settle();
  for (const step of steps) await step();
  goBack();
  if (asks) await press('Keep editing');
  expect(getShown().entries.some(({ id }) => id === 'FORM')).toBe(asks);
  if (!asks) return;
  goBack();
  await press('Discard');
  expect(getShown().entries.some(({ id }) => id === 'FORM')).toBe(false);
});
