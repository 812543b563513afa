import type * as phone from './appendFile';

// A browser's pickers give "blob:" and "data:" addresses, and its forms take only the content.
export const appendFile: typeof phone.appendFile = async (form, field, { uri, type, name }) => {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
};
