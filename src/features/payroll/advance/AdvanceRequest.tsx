import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import type { PropsOf } from '@/services/navigation';
import { isSet } from '@/state/rows';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import { useUnsaved } from '@/ui/useUnsaved';
import { AmountCard } from './AmountCard';
import { SupplierCard } from './SupplierCard';
import { useApplication } from './useApplication';
import { useSuppliers } from './useSuppliers';

/** Asks a supplier for a part of the wage that is already earned. */
export default function AdvanceRequest({ componentId, ...opened }: PropsOf<'MONEY_ADVANCE_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { load, suppliers = [], chosen, choose } = useSuppliers();
  const [amount, setAmount] = useState('');
  const { latest, apply } = useApplication(opened);
  useUnsaved(amount !== '');
  function retry() {
    latest.retry();
    load.retry();
  }
  const next = () => apply(chosen, String(Number(amount)));
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Messages.salary_advance_information)}
      foot={
        <AppButton
          label={formatMessage(Common.next)}
          disabled={!Number(amount)}
          onPress={next}
          style={styles.next}
        />
      }
    >
      {/* Without either of them, nothing can be sent. */}
      <Loaded<unknown> isList load={latest.data === undefined ? { ...latest, retry } : load}>
        {() => (
          <>
            <SectionTitle title={formatMessage(Messages.select_supplier)} />
            {suppliers.map(supplier => (
              <SupplierCard
                key={supplier.key}
                supplier={supplier}
                isChosen={supplier.key === chosen?.key}
                onChoose={() => choose(supplier)}
              />
            ))}
            {chosen?.max_amount && !isSet(chosen.is_error) ? (
              <AmountCard supplier={chosen} amount={amount} onChange={setAmount} onNext={next} />
            ) : null}
          </>
        )}
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({ next: { flex: 1 } });
