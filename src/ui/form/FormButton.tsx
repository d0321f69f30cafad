import type { ReactNode } from 'react';
import { IconButtonField } from '@/icons/fields';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Field, fieldBox } from '../fields/Field';
import { useIntl } from '../intl';
import { Text } from '../Text';
import type { RowProps } from './row';

type Props = RowProps & {
  /** The selected value, as text. */
  readonly value?: string;
  readonly onPress?: () => void;
  /** Shown instead of the chevron. */
  readonly iconButton?: ReactNode;
};

const squares = <IconButtonField color={theme.colorSecondary40} />;
const chevron = <IconRowChevron color={theme.colorNeutral40} />;

/** A row whose value is chosen on another screen, which opens when it is pressed. */
export function FormButton({
  label,
  required,
  placeholder,
  value,
  onPress,
  disabled = false,
  error,
  icon = squares,
  noIcon,
  iconButton = chevron,
  style,
}: Props) {
  const { formatMessage } = useIntl();
  const hint = placeholder || formatMessage(Messages.select);
  return (
    <Field label={label} required={required} error={error} style={style}>
      <Pressable
        aria-label={[label ?? hint, value].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        style={fieldBox({ error, disabled })}
      >
        {!noIcon && icon}
        <Text numberOfLines={1} color={value && !disabled ? 'secondary' : 'neutral40'} style={{ flex: 1 }}>
          {value || hint}
        </Text>
        {!disabled && iconButton}
      </Pressable>
    </Field>
  );
}
