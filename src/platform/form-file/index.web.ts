/** Adds a picked file to a multipart form. Its name travels percent-encoded. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  const content = await (await fetch(uri)).arrayBuffer();
  form.append(field, new Blob([content], { type }), encodeURIComponent(name));
};
