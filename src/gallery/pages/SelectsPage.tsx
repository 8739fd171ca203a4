import { useState } from 'react';
import { Section } from '@/gallery/Section';
import { Pager } from '@/ui/pager';
import { SelectBox, SelectBoxOption } from '@/ui/select-box';
import { SelectModal } from '@/ui/select-modal';
import { Typography } from '@/ui/typography';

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
        <CountryBox />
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

function CountryBox() {
  const [value, setValue] = useState('Brazil');
  const [isOpen, setOpen] = useState(false);
  return (
    <SelectBox
      value={value}
      open={isOpen}
      onChange={setValue}
      onChangeOpen={setOpen}
      accessibilityLabel={value}
      renderValue={() => <Typography>{value}</Typography>}
    >
      {countries.slice(0, 4).map(({ label }) => (
        <SelectBoxOption
          key={label}
          value={label}
          renderOptions={(isChosen) => <Typography strong={isChosen}>{label}</Typography>}
        />
      ))}
    </SelectBox>
  );
}
