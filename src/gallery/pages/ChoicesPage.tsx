/*
 * Shows checkboxes, radio buttons, togglers and ranges in their various states. Two pieces of
 * state make some of them interactive: `isOn` links the first two togglers, and `choice` links the
 * first two radio buttons. The others get fixed props and no handler from the page.
 */
import { useState } from 'react';
import { Section } from '@/gallery/Section';
import { Checkbox, RadioButton, Range, Toggler } from '@/ui/form';

const texts = {
  terms: 'I am over 18 years old, and I have read and accept the terms and conditions and the privacy policy',
  on: 'Checked',
  off: 'Unchecked',
  invalid: 'Invalid',
  disabled: 'Disabled',
};

/**
 * Indexes start at 1 to match the range's `min={1}` and `max={4}`: 'Low' is 1 and 'High' is 4.
 */
const volatility = ['Low', 'Medium low', 'Medium', 'High'].map((text, index) => ({ index: index + 1, text }));

/**
 * Takes hundredths: 10 gives "€0.10" and the default 5000 gives "€50.00".
 */
const amount = (value: number) => `€${(value / 100).toFixed(2)}`;

export function ChoicesPage() {
  // The second toggler shows and stores the opposite value. Switching it on calls `setOn(false)`,
  // which switches the first one off.
  const [isOn, setOn] = useState(true);
  // Holds the text of the chosen button, so `on` and `off` must differ.
  const [choice, setChoice] = useState(texts.on);
  return (
    <>
      <Section title="Checkbox">
        <Checkbox>{texts.terms}</Checkbox>
        <Checkbox checked>{texts.on}</Checkbox>
        <Checkbox invalid>{texts.invalid}</Checkbox>
        <Checkbox disabled>{texts.disabled}</Checkbox>
        <Checkbox disabled checked>
          {texts.disabled}
        </Checkbox>
      </Section>
      <Section title="Radio button">
        {[texts.on, texts.off].map((text) => (
          <RadioButton key={text} checked={text === choice} onChange={() => setChoice(text)}>
            {text}
          </RadioButton>
        ))}
        <RadioButton invalid>{texts.invalid}</RadioButton>
        <RadioButton disabled checked>
          {texts.disabled}
        </RadioButton>
      </Section>
      <Section title="Toggler">
        <Toggler isCheck={isOn} onChange={setOn} label="Send me news of promotions" />
        <Toggler isCheck={!isOn} onChange={(checked) => setOn(!checked)} label="Leave me alone" />
        <Toggler isCheck disabled label={texts.disabled} />
        <Toggler disabled label={texts.disabled} />
      </Section>
      <Section title="Range">
        <Range min={1} max={4} items={volatility} allBetweenMinMax accessibilityLabel="Volatility" />
        <Range
          min={10}
          max={50000}
          defaultValues={[5000, 9000]}
          withLabel
          renderValue={amount}
          accessibilityLabel="Bet"
        />
      </Section>
    </>
  );
}
