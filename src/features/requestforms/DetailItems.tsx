/*
 * Edits a list of things to pay for and shows what each line and the whole list cost. The lines
 * belong to the caller: each input reports a change by the line's key, and the sums are worked out
 * anew on each render, never stored. Errors come from the caller as well, under keys made of a
 * field name and a line key.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests } from '@/messages/requests';
import { toAmount } from '@/subjects/requests/values';
import { Fact } from '@/ui/cards/Fact';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { Columns, LineBlock } from '@/ui/form/LineBlock';
import { useIntl } from '@/ui/intl';
import type { Lines } from './useLines';

/**
 * Numbers may be held as text, and priceOf reads them with parseFloat, which stops at the first
 * character that does not fit. The held text must therefore have no thousands separators: '1,500'
 * would count as 1.
 */
export interface DetailItem {
  readonly content: string;
  /** How many, and for how much each. 0 until something is typed. */
  readonly amount: string | number;
  readonly price: string | number;
  readonly note: string;
}

/** Unknown while a number is missing. */
const priceOf = ({ amount, price }: DetailItem) =>
  Number.parseFloat(String(amount)) * Number.parseFloat(String(price));
/**
 * Zero and NaN are both falsy, so a line that is still untouched and one with an emptied number
 * show no sum.
 */
const write = (total: number) => (total ? toAmount(total) : '');

interface Props {
  readonly items: Lines<DetailItem>;
  readonly errors: Readonly<Record<string, string | undefined>>;
}

/** What is to be paid for, and what that makes together. */
export function DetailItems({ items, errors }: Props) {
  const { formatMessage } = useIntl();
  // NaN spreads through the addition, so a single line with an emptied number blanks the total
  // instead of showing one that is too low. Lines of 2 × 15000 and 1 × 5000 make 35000; an
  // untouched line adds 0 and hides nothing.
  const total = items.lines.reduce((sum, item) => sum + priceOf(item), 0);
  // The error keys, such as 'amount 3' for the line with key 3, must match those the caller's
  // check produces, or the message has no input to appear at. A sum that is blank is passed as a
  // single space, so Fact still receives a value that is not empty.
  return (
    <>
      <LineBlock
        lines={items}
        renderLine={(item, isAdded) => (
          <>
            <FormInput
              required
              autoFocus={isAdded}
              label={formatMessage(Common.content)}
              value={item.content}
              error={errors[`content ${item.key}`]}
              onChangeText={content => items.change(item.key, { content })}
            />
            <Columns>
              <FormAmount
                required
                label={formatMessage(Common.number)}
                value={item.amount}
                error={errors[`amount ${item.key}`]}
                onChangeText={amount => items.change(item.key, { amount })}
                style={{ flex: 1 }}
              />
              <FormAmount
                required
                unit="₫"
                label={formatMessage(Messages.product_price)}
                value={item.price}
                error={errors[`price ${item.key}`]}
                onChangeText={price => items.change(item.key, { price })}
                style={{ flex: 2 }}
              />
            </Columns>
            <Fact label={formatMessage(Messages.total_money)} value={write(priceOf(item)) || ' '} />
            <FormTextArea
              rowSpan={2}
              label={formatMessage(Lists.note)}
              value={item.note}
              onChangeText={note => items.change(item.key, { note })}
            />
          </>
        )}
      />
      <Fact bold label={formatMessage(Requests.total_amount)} value={write(total) || ' '} />
    </>
  );
}
