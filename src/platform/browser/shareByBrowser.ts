/** False when the person closed the browser's share sheet. */
export const shareByBrowser = async (content: ShareData) => {
  try {
    await navigator.share(content);
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
};
