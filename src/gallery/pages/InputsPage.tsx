/*
 * Shows the plain text inputs: their states and adornments, the password input, the code input and
 * an input with label and error. The page passes initial values only and handles no changes, so
 * what is typed stays within the inputs.
 */
import { Section } from '@/gallery/Section';
import { Input, InputPassword, MultipleNumberInput } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { TextField } from '@/ui/labelled-field';

/**
 * Used as `defaultValue`, so it sets only the initial text.
 */
const value = 'neon.ronin@example.org';

export function InputsPage() {
  // In the last section, `defaultValue` follows the spread of `inputProps` and so wins over a
  // value of that name in them. The spread has to stay, as it carries the props that `TextField`
  // hands to its input.
  return (
    <>
      <Section title="States">
        <Input placeholder="Empty" />
        <Input defaultValue={value} />
        <Input defaultValue={value} isValid endAdornment={<Icon name="confirm" size={16} color="success-500" />} />
        <Input defaultValue={value} isInvalid />
        <Input defaultValue={value} editable={false} endAdornment={<Icon name="copy" size={16} />} />
        <Input placeholder="https://velmora.example/invite/7f3a" blurredPlaceholder />
        <Input placeholder="Find a game" startAdornment={<Icon name="search" size={16} color="primary-1-300" />} />
      </Section>
      <Section title="Password">
        <InputPassword placeholder="Password" defaultValue="a secret" />
        <InputPassword placeholder="Password" disabled defaultValue="a secret" />
      </Section>
      <Section title="Confirmation code">
        <MultipleNumberInput fieldsNumber={6} />
      </Section>
      <Section title="With label and error">
        <TextField
          label="Email"
          helperText="Invalid email address"
          inputProps={{ isInvalid: true }}
          render={(inputProps) => <Input {...inputProps} defaultValue="neon.ronin" />}
        />
      </Section>
    </>
  );
}
