import { useState } from 'react';
import { useController } from 'react-hook-form';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { DateRangePicker } from '@/ui/date-picker';
import { FieldWithError } from '@/ui/form';
import { TextField } from '@/ui/labelled-field';
import { useProfileEditor } from '../hooks';
import { Editor } from './Editor';

const FIELD = 'day_of_birth';

interface Birthday {
  [FIELD]?: Date;
}

export function EditableBirthDay() {
  const { form, save, editor } = useProfileEditor<Birthday>({ [FIELD]: undefined });
  const submit = form.handleSubmit(({ [FIELD]: date }) => {
    if (date) return save({ day: date.getDate(), month: date.getMonth() + 1, year: date.getFullYear() }, FIELD);
  });
  return (
    <Editor {...editor} onSave={submit}>
      <DatePicker />
    </Editor>
  );
}

function DatePicker() {
  const { t } = useTranslation();
  const lang = useLang();
  const [isOpen, setOpen] = useState(false);
  const { field, fieldState } = useController({ name: FIELD, rules: { required: true } });
  const now = new Date();
  const latestBirthday = new Date(now.getFullYear() - 18, now.getMonth(), now.getDate());
  return (
    <TextField
      style={fill}
      inputProps={{ id: FIELD, isInvalid: fieldState.invalid }}
      render={({ isInvalid }) => (
        <FieldWithError name={FIELD}>
          <DateRangePicker
            // Accepts only dates of birth of adults.
            birthdayDateMode
            // Only the date at which the calendar opens. The picker keeps the chosen date itself.
            startDate={latestBirthday}
            placeholder={t('Date of Birth')}
            // These two texts are the same in all languages.
            okText="OK"
            cancelText="Cancel"
            isOpen={isOpen}
            setOpen={setOpen}
            locale={lang}
            isInvalid={isInvalid}
            onChange={({ startDate: birthday }) => field.onChange(birthday)}
          />
        </FieldWithError>
      )}
    />
  );
}

const fill = { flex: 1, width: 'auto' } as const;
