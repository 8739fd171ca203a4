import { useState } from 'react';
import { type DefaultValues, type FieldPath, type FieldValues, useForm } from 'react-hook-form';
import { setUserProfileInfo } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { useQuery } from '@/core/routing/hooks';
import { useWork } from '@/core/saga/useWork';
import { SERVER_ERROR } from '@/ui/form';

/** Whoever comes to fill in what is missing finds all fields open. */
export const useShowEditable = () => Boolean(useQuery().get('showEditable'));

/** The form of one missing piece of the profile. Once it is saved, the page shows the piece in the editor's place. */
export function useProfileEditor<Values extends FieldValues>(defaultValues: DefaultValues<Values>) {
  const work = useWork();
  const [isEdit, setIsEdit] = useState(useShowEditable());
  const form = useForm<Values>({ mode: 'all', defaultValues });

  /** `place` is the field that shows why the server refuses. */
  const save = (info: Partial<UserRecord>, place: FieldPath<Values>) => {
    const explain = (message?: string) => message && form.setError(place, { type: SERVER_ERROR, message });
    return work(setUserProfileInfo(info, explain));
  };
  return {
    form,
    save,
    /** For `Editor`. */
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
