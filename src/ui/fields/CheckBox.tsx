/*
 * Draws a checkbox on top of `Choice`, which brings the label, the press handling and the
 * accessibility state. The value shown is the parent's if there is one, otherwise the one kept
 * here, and a press tells the parent its opposite.
 */
import { useState } from 'react';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { theme } from '@/theme';
import { Choice, type ChoiceProps } from './Choice';

/** With `checked` the parent controls the value, otherwise the checkbox keeps it itself. */
type Value =
  | { readonly checked: boolean; readonly defaultChecked?: undefined }
  | { readonly checked?: undefined; readonly defaultChecked?: boolean };

type Props = ChoiceProps &
  Value & {
    readonly label: string;
    readonly size?: 'large';
    /** Called with the new value. */
    readonly onToggle?: (isOn: boolean) => void;
  };

export function CheckBox({
  checked,
  defaultChecked = false,
  size,
  onToggle,
  labelLines = 1,
  ...choice
}: Props) {
  const [own, setOwn] = useState(defaultChecked);
  // With `??` a parent's false still wins over an own value of true.
  const isOn = checked ?? own;
  const Box = isOn ? IconCheckboxChecked : IconCheckboxUnchecked;
  const width = size === 'large' ? 26 : 20;

  function onPress() {
    // Has no visible effect while the parent passes `checked`.
    setOwn(!isOn);
    onToggle?.(!isOn);
  }

  return (
    <Choice {...choice} role="checkbox" checked={isOn} labelLines={labelLines} onPress={onPress}>
      <Box
        width={width}
        height={width}
        color={choice.disabled ? theme.colorSecondary40 : theme.colorPrimary}
      />
    </Choice>
  );
}
