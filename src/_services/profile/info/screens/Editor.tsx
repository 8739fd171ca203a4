import { type ReactNode, useState } from 'react';
import { type FieldValues, type UseFormReturn, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Form } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';

interface EditorProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  isEdit: boolean;
  onEdit: () => void;
  onSave: () => void;
  onCancel: () => void;
  value?: string;
  children: ReactNode;
}

export function Editor<Values extends FieldValues>({
  form,
  isEdit,
  onEdit,
  onSave,
  onCancel,
  value,
  children,
}: EditorProps<Values>) {
  const { t } = useTranslation();
  const { isDirty, isValid } = useFormState({ control: form.control });
  // An editor that is open from the start doesn't take the focus.
  const [hasPressedEdit, setHasPressedEdit] = useState(false);
  const canSave = isDirty && isValid;

  const openEditor = () => {
    setHasPressedEdit(true);
    onEdit();
  };

  if (!isEdit) {
    return (
      <View style={stylesBase.row}>
        {value ? <Typography style={stylesBase.value}>{value}</Typography> : null}
        <ButtonBox accessibilityLabel={t('Edit')} onPress={openEditor}>
          <Icon name="sign-up" size={22} />
        </ButtonBox>
      </View>
    );
  }
  return (
    <Form autoFocus={hasPressedEdit} form={form} onSubmit={canSave ? onSave : undefined}>
      <View style={stylesBase.row}>
        <View style={stylesBase.inputs}>{children}</View>
        <ButtonBox accessibilityLabel={t('Save')} disabled={!canSave} onPress={onSave} style={stylesBase.control}>
          <Icon name="checkmark" size={16} color={canSave ? 'success-500' : 'primary-1-200'} />
        </ButtonBox>
        <ButtonBox accessibilityLabel={t('Cancel')} onPress={onCancel} style={stylesBase.control}>
          <Icon name="close" size={16} color="error-500" />
        </ButtonBox>
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  value: { flexShrink: 1 },
  inputs: { flex: 1, flexDirection: 'row', gap: 8 },
  // Centred on the input, even if an error shows below it.
  control: { height: 42, justifyContent: 'center', paddingHorizontal: 4 },
});
