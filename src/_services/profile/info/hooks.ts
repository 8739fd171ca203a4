import { useState } from 'react';
import { type DefaultValues, type FieldPath, type FieldValues, useForm } from 'react-hook-form';
import { setUserProfileInfo } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { useQuery } from '@/core/routing/hooks';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { SERVER_ERROR } from '@/ui/form';

/** A link that asks to complete the profile opens the editors. */
export const useAreEditorsOpenAtFirst = () => Boolean(useQuery().get('showEditable'));

/** Form for a missing field of the profile. */
export function useProfileEditor<Values extends FieldValues>(defaultValues: DefaultValues<Values>) {
  const dispatchAndWait = useDispatchAndWait();
  const [isEdit, setIsEdit] = useState(useAreEditorsOpenAtFirst());
  const form = useForm<Values>({ mode: 'all', defaultValues });

  /** `errorField` is the field that shows the server's error. */
  const save = (info: Partial<UserRecord>, errorField: FieldPath<Values>) => {
    const onError = (message?: string) => message && form.setError(errorField, { type: SERVER_ERROR, message });
    return dispatchAndWait(setUserProfileInfo(info, onError));
  };
  return {
    form,
    save,
    editor: {
      form,
      isEdit,
      onEdit: () => setIsEdit(true),
      onCancel: () => {
        form.reset();
        setIsEdit(false);
      },
    },
  };
}
