/*
 * Shows one number in several currencies and formats, and a running amount that grows every
 * second.
 */
import { useEffect, useState } from 'react';
import { Amount, AmountWithExchange, useAmount } from '@/_services/user/amount';
import { Section } from '@/gallery/Section';
import { Odometr } from '@/ui/odometr';
import { Typography } from '@/ui/typography';

const AMOUNT = 123_456_789;
/**
 * Each currency gets the same number, so differences between the sections come from the currency
 * alone. The codes are also React keys and must be unique.
 */
const currencies = ['EUR', 'USD', 'BRL', 'JPY', 'BTC', 'USDT', 'DOGE'];

export function AmountsPage() {
  const { getAmount } = useAmount();
  return (
    <>
      <Section title="Running">
        <RunningAmount />
      </Section>
      {currencies.map((currency) => (
        <Section key={currency} title={currency}>
          <Typography size="xl" strong>
            <Amount value={AMOUNT} currency={currency} />
          </Typography>
          <Typography>
            <Amount value={AMOUNT} currency={currency} hideCoins />
          </Typography>
          <Typography>
            <Amount value={AMOUNT} currency={currency} onlyValue />
          </Typography>
          <Typography>{getAmount({ value: AMOUNT, currency, isCompact: true })}</Typography>
          <AmountWithExchange value={AMOUNT} sourceCurrency={currency} destinationCurrency="EUR" />
        </Section>
      ))}
    </>
  );
}

/**
 * A component of its own, so that its state change each second doesn't render the whole page
 * again.
 */
function RunningAmount() {
  const { getAmount } = useAmount();
  const [value, setValue] = useState(AMOUNT);
  useEffect(() => {
    // The effect runs once and would see only the first `value`; the updater gets the latest one,
    // so 123,456,789 becomes 123,456,816 and then 123,456,843.
    const timer = setInterval(() => setValue((before) => before + 27), 1000);
    return () => clearInterval(timer);
  }, []);
  return <Odometr value={getAmount({ value, currency: 'EUR' })} typographyStyles={{ size: '2xl', promo: 'card' }} />;
}
