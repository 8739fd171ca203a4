import type { UploadFile } from './upload';

export async function appendFile(form: FormData, field: string, { uri, type, name }: UploadFile) {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
}
