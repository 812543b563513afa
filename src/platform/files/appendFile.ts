export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** Adds a file of the device to a form. The phone reads it only while it sends. */
export async function appendFile(form: FormData, field: string, { uri, type, name }: LocalFile) {
  form.append(field, { uri, type, name } as unknown as Blob);
}
