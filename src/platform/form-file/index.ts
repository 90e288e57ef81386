/** Adds a picked file to a multipart form. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  // The phone's form data reads the file behind `uri` itself; the shared DOM types don't know this form.
  const file: object = { uri, name, type };
  form.append(field, file as Blob);
};
