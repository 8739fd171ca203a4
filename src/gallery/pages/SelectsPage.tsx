/*
 * Shows the select and pager components in fixed variants. The page holds no state and passes no
 * change handlers, so the effect of a choice stays inside the components. One list of countries
 * feeds both kinds of select, cut short for some of them.
 */
import { Section } from '@/gallery/Section';
import { Pager } from '@/ui/pager';
import { SelectBox, SelectBoxOption } from '@/ui/select-box';
import { SelectModal } from '@/ui/select-modal';
import { Typography } from '@/ui/typography';

/**
 * Values are the first two letters in lower case, such as "ar" for Argentina and "au" for Austria.
 * Some also serve as React keys below, so names should differ in these letters. A name with a
 * space would be split in two.
 */
const countries = 'Argentina Austria Brazil Canada Chile Estonia Finland Germany Japan Mexico'
  .split(' ')
  .map((label) => ({ label, value: label.slice(0, 2).toLowerCase() }));

export function SelectsPage() {
  return (
    <>
      <Section title="Select">
        <SelectModal options={countries} placeholder="Country" />
        <SelectModal options={countries} activeOption="Brazil" kind="success" />
        <SelectModal options={countries.slice(0, 3)} activeOption="Austria" kind="error" />
        <SelectModal options={countries} activeOption="Canada" disabled />
      </Section>
      <Section title="Select box" row>
        <SelectBox placeholder="Country">
          {countries.slice(0, 4).map(({ label, value }) => (
            <SelectBoxOption
              key={value}
              value={value}
              label={label}
              renderOptions={(isSelected) => <Typography strong={isSelected}>{label}</Typography>}
            />
          ))}
        </SelectBox>
      </Section>
      <Section title="Pager">
        <Pager pageCount={5} activePage={2} />
        <Pager numeric pageCount={20} activePage={10} />
        <Pager numeric pageCount={3} />
        <Pager select pageCount={9} activePage={4} userPage={7} />
      </Section>
    </>
  );
}
