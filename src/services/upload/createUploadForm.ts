import { appendFile, type LocalFile } from '@/platform/files/appendFile';
import { buildSettings } from '@/platform/settings/buildSettings';

/** The form that stores one file. The answer gives its id under the name of `field`. */
export async function createUploadForm(field: string, file: LocalFile) {
  const form = new FormData();
  form.append('UPLOADCARE_PUB_KEY', buildSettings.UPLOAD_CARE_API_KEY ?? '');
  form.append('UPLOADCARE_STORE', 'auto');
  await appendFile(form, field, file);
  return form;
}
