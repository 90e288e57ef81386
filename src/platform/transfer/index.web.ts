import { readLocalFile } from '../browser/localFile';
import type { Transfer, TransferTask } from './contract';

export type * from './contract';

type Request = {
  method: string;
  url: string;
  headers?: Record<string, string>;
  responseType: XMLHttpRequestResponseType;
  readBody?: () => Promise<Blob>;
  watch(request: XMLHttpRequest): void;
};

/** Only the older request object of browsers tells how much of a body has gone out. */
const send = <Answer>(options: Request, readAnswer: (request: XMLHttpRequest) => Answer): TransferTask<Answer> => {
  const request = new XMLHttpRequest();
  let isCanceled = false;

  const answer = new Promise<Answer>((resolve, reject) => {
    const start = async () => {
      const body = await options.readBody?.();
      if (isCanceled) return;
      request.open(options.method, options.url);
      request.responseType = options.responseType;
      for (const [name, value] of Object.entries(options.headers ?? {})) request.setRequestHeader(name, value);
      options.watch(request);
      request.send(body);
    };
    request.onerror = () => reject(new Error('Network Error'));
    request.onload = () => {
      try {
        resolve(readAnswer(request));
      } catch (error) {
        reject(error);
      }
    };
    request.onabort = () => reject(new Error('canceled'));
    start().catch(reject);
  });

  const cancel = () => {
    isCanceled = true;
    // A request that hasn't been sent yet tells nobody that it ended.
    if (request.readyState === XMLHttpRequest.UNSENT) request.dispatchEvent(new Event('abort'));
    else request.abort();
  };
  return Object.assign(answer, { cancel });
};

export const transfer: Transfer = {
  upload: ({ httpMethod, uploadUrl, headers, fileUrl, onProgress }) =>
    send(
      {
        method: httpMethod,
        url: uploadUrl,
        headers,
        responseType: 'text',
        readBody: () => readLocalFile(fileUrl),
        watch: ({ upload }) => {
          upload.onprogress = ({ loaded, total }) => onProgress({ sent: loaded, total });
        },
      },
      ({ status, responseText }) => ({ status, text: responseText }),
    ),

  download: ({ url, extension, onProgress }) =>
    send(
      {
        method: 'GET',
        url,
        responseType: 'blob',
        watch: (request) => {
          request.onprogress = ({ loaded, total }) => onProgress({ received: loaded, total });
        },
      },
      ({ status, response }) => {
        if (status < 200 || status > 299) throw new Error(`The file can't be had: ${status}`);
        const address = URL.createObjectURL(response);
        // The browser ignores what follows "#"; for the app it names the kind of file.
        const path = extension ? `${address}#file.${extension}` : address;
        return { path: () => path };
      },
    ),
};
