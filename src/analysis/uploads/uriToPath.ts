/** The one form in which the addresses of local files are compared. */
export const uriToPath = (uri: string) => {
  const path = uri.replace(/^file:\/\//, '');
  try {
    return decodeURIComponent(path);
  } catch {
    // It holds a percent sign of its own.
    return path;
  }
};
