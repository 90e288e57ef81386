type Choice = { accept?: string; multiple?: boolean };

/** The browser's own file dialog. Null when the person left it without a choice. */
export const chooseFiles = ({ accept = '', multiple = false }: Choice): Promise<File[] | null> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = multiple;
    input.hidden = true;
    const finish = () => {
      input.remove();
      resolve(input.files?.length ? [...input.files] : null);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Safari drops the events of an input that isn't part of the page.
    document.body.append(input);
    input.click();
  });
