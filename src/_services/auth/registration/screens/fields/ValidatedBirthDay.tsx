import dayjs from 'dayjs';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { DateRangePicker, type DateRangePickerProps, getDayMoment } from '@/ui/date-picker';
import { type BoundFieldProps, FieldFrame, useBoundField } from '@/ui/form';
import { getRegistrationFieldsValues } from '../../selectors';

export interface ValidatedBirthDayProps
  extends Omit<BoundFieldProps, 'defaultValue'>,
    Pick<DateRangePickerProps, 'tableCellStyle' | 'placeholder'> {
  onFocus?: () => void;
}

/** The form's value has the format "DD/MM/YYYY". */
export function ValidatedBirthDay({ tableCellStyle, placeholder, onFocus, ...props }: ValidatedBirthDayProps) {
  const { t } = useTranslation();
  const lang = useLang();
  const [isOpen, setOpen] = useState(false);
  const storedDate = useSelector(getRegistrationFieldsValues).dateOfBirth?.value;
  const { field, isInvalid, frameProps } = useBoundField({ ...props, defaultValue: storedDate || undefined });
  const date = typeof field.value === 'string' && field.value ? field.value : undefined;

  return (
    <FieldFrame {...frameProps}>
      <DateRangePicker
        birthdayDateMode
        startDate={parseBirthday(date)}
        // Without a default value, the field is empty and `startDate` is only the day that the calendar opens at.
        defaultValue={date}
        onChange={({ startDate }) => field.onChange(formatBirthday(startDate))}
        isOpen={isOpen}
        setOpen={(open) => {
          setOpen(open);
          if (open) onFocus?.();
        }}
        locale={lang}
        isInvalid={isInvalid}
        placeholder={placeholder ?? t('Select date')}
        okText={t('Ok')}
        cancelText={t('Cancel')}
        tableCellStyle={tableCellStyle}
      />
    </FieldFrame>
  );
}

function parseBirthday(text?: string) {
  const [day, month, year] = text?.split('/').map(Number) ?? [];
  if (day && month && year) return getDayMoment(year, month - 1, day);
  return dayjs().subtract(18, 'year').toDate();
}

const formatBirthday = (date: Date) => dayjs(date).format('DD/MM/YYYY');
