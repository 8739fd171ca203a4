import { Amount, AmountWithExchange, useAmount } from '@/ui/amount';
import { Typography } from '@/ui/typography';
import { Section } from '../Section';

const AMOUNT = 123_456_789;
const currencies = ['EUR', 'USD', 'BRL', 'JPY', 'BTC', 'USDT', 'DOGE'];

export function AmountsPage() {
  const { getAmount } = useAmount();
  return (
    <>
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
