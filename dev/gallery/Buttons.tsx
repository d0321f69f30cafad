import { useState } from 'react';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Section, Specimen } from './Section';

export function Buttons() {
  const [chosen, setChosen] = useState(0);
  const word = useIntl().locale === 'vi' ? 'Gửi đề nghị' : 'Send request';
  const long =
    useIntl().locale === 'vi'
      ? 'Gửi đề nghị điều chỉnh công cho quản lý trực tiếp'
      : 'Send the adjustment to your direct manager';
  return (
    <>
      <Section title="AppButton">
        <AppButton label={word} />
        <AppButton label={word} bordered />
        <AppButton label={word} borderedError />
        <AppButton label={word} transparent />
        <AppButton label={word} busy />
        <AppButton label={word} disabled />
        <AppButton label={word} bordered disabled />
        <AppButton label={long} />
        <Specimen title="ButtonRow">
          <ButtonRow>
            <AppButton label={word} bordered />
            <AppButton label={long} />
          </ButtonRow>
        </Specimen>
      </Section>
      <Section title="RoundButton">
        <RoundButton label={word} />
        <RoundButton label={word} outline />
        <RoundButton label={word} disabled />
      </Section>
      <Section title="RadioButton">
        {[word, long].map((label, index) => (
          <RadioButton
            key={label}
            label={label}
            selected={index === chosen}
            onPress={() => setChosen(index)}
          />
        ))}
        <RadioButton label={word} disabled />
      </Section>
    </>
  );
}
