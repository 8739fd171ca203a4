/*
 * Tries out the two date inputs, a period picker and the birthday field of the registration. The
 * page owns the period and the picker's open state and passes both back as props, while the
 * birthday lives in a form. Below each input stands the value it has produced.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ValidatedBirthDay } from '@/_services/auth/registration/screens/fields/ValidatedBirthDay';
import { Section } from '@/gallery/Section';
import { type DateRange, DateRangePicker, formatInputValue } from '@/ui/date-picker';
import { Form } from '@/ui/form';
import { Typography } from '@/ui/typography';

export function DatesPage() {
  const [isOpen, setOpen] = useState(false);
  // Undefined until a period is chosen, hence the `?.` wherever its dates are read.
  const [range, setRange] = useState<DateRange>();
  const form = useForm({ defaultValues: { dateOfBirth: '' } });
  // Subscribes to the field, so the text below it follows the form's value without a submission.
  const birthday = useWatch({ control: form.control, name: 'dateOfBirth' });
  return (
    <>
      <Section title="A period">
        <DateRangePicker
          startDate={range?.startDate}
          endDate={range?.endDate}
          onChange={setRange}
          isOpen={isOpen}
          setOpen={setOpen}
          placeholder="Enter date"
          okText="OK"
          cancelText="Cancel"
        />
        <Typography>{formatInputValue(range?.startDate, range?.endDate)}</Typography>
        <DateRangePicker isOpen={false} setOpen={() => {}} placeholder="Disabled" disabled />
      </Section>
      <Section title="A birthday">
        <Form form={form}>
          <ValidatedBirthDay name="dateOfBirth" tableCellStyle={{ width: 48, height: 48 }} />
        </Form>
        <Typography>{birthday}</Typography>
      </Section>
    </>
  );
}
