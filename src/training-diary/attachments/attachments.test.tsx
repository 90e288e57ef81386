import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { useForm } from '@/components/inputs/form';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { systemAlert } from '@/platform/alert';
import { files } from '@/platform/files';
import { transfer } from '@/platform/transfer';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import type { AttachmentEntry } from './attachmentEntries';
import { FilesPickerInput } from './FilesPickerInput';
import { useUploadAttachments } from './useUploadAttachments';

const picked = (name: string) => ({
  fileName: name,
  contentType: 'application/pdf',
  fileSize: 1536,
  uri: `file:///${name}`,
});

const noFaults = () => ({});

const Form = ({ first, onChange }: { first: AttachmentEntry; onChange(entries: AttachmentEntry[]): void }) => {
  const [attachments, setAttachments] = useState([first]);
  const form = useForm(() => ({}), noFaults);
  const change = (entries: AttachmentEntry[]) => {
    setAttachments(entries);
    onChange(entries);
  };
  return <FilesPickerInput form={form} attachments={attachments} onAttachmentsChange={change} isEditMode />;
};

beforeEach(() => saveStore(createStore()));
afterEach(() => jest.restoreAllMocks());

describe('the upload', () => {
  const upload = async (storageAnswers: number[], refused?: RegExp) => {
    const steps: string[] = [];
    serve(({ method, path, body }) => {
      const step = `${method} ${path.replace('/trainingDiary/event/e/', '')}`;
      steps.push(step);
      const { fileName } = (body ?? {}) as { fileName?: string };
      return {
        status: refused?.test(`${step} ${fileName}`) ? 500 : 200,
        body: { uploadUrl: fileName, attachmentId: fileName },
      };
    });
    jest.spyOn(transfer, 'upload').mockImplementation(({ uploadUrl, onProgress }) => {
      steps.push(`PUT ${uploadUrl}`);
      onProgress({ sent: 10, total: 10 });
      return Object.assign(Promise.resolve({ status: storageAnswers.shift() ?? 200, text: '' }), { cancel: jest.fn() });
    });
    jest.spyOn(files, 'forget').mockImplementation(async (uri) => void steps.push(`forget ${uri}`));
    const { result } = renderHook(useUploadAttachments);
    const failure = await act(() => result.current.uploadAttachments('e', ['a', 'b', 'c'].map(picked)).catch(String));
    return { steps, failure, progress: result.current.uploadProgress?.progress };
  };
  const attached = (name: string) => ['POST attachment', `PUT ${name}`, `POST attachment/${name}/uploaded`];

  it("sends one file after another, keeps its last report, and then needs the phone's copies no more", async () => {
    const forgotten = ['a', 'b', 'c'].map((name) => `forget file:///${name}`);
    expect(await upload([])).toEqual({
      steps: [...['a', 'b', 'c'].flatMap(attached), ...forgotten],
      failure: undefined,
      progress: 1,
    });
  });

  it('takes back the file that the storage did not confirm with 200, and tells of that failure alone', async () => {
    expect(await upload([200, 201], /DELETE/)).toEqual({
      steps: [...attached('a'), 'POST attachment', 'PUT b', 'DELETE attachment/b'],
      failure: 'Error: S3 returned not OK response.',
      progress: undefined,
    });
  });

  it('has nothing to take back when the server refuses a file, and drops the report of the one before', async () => {
    const { steps, progress } = await upload([], /attachment b$/);
    expect([steps, progress]).toEqual([[...attached('a'), 'POST attachment'], undefined]);
  });
});

describe('the field', () => {
  const stored: AttachmentEntry = {
    ...picked('old.pdf'),
    id: '1',
    fileUrl: 'https://files.example/old',
    status: 'ORIGINAL',
  };

  const open = () => {
    const onChange = jest.fn<void, [AttachmentEntry[]]>();
    drawScreen(<Form first={stored} onChange={onChange} />, createStore());
    return () => onChange.mock.lastCall?.[0].map(({ fileName, status }) => `${fileName} ${status}`);
  };
  const pickDocuments = async () => {
    fireEvent.click(screen.getByText('Select files from your device'));
    fireEvent.click(await screen.findByText('Choose from documents...'));
  };

  it('marks a stored file as removed, also while others are being copied, and drops a picked one', async () => {
    const entries = open();
    jest.spyOn(files, 'pickDocuments').mockImplementation(async () => {
      fireEvent.click(screen.getByLabelText('Delete old.pdf'));
      return ['a.pdf', 'b.pdf'].map((name) => ({ name, type: 'application/pdf', size: 1, uri: `file:///${name}` }));
    });
    await pickDocuments();
    fireEvent.click(await screen.findByLabelText('Delete a.pdf'));
    expect(entries()).toEqual(['old.pdf JUST_REMOVED', 'b.pdf JUST_PICKED']);
    fireEvent.click(screen.getByLabelText('Delete b.pdf'));
    expect(screen.queryByText('No files are attached to the event yet')).not.toBeNull();
  });

  it('adds nothing and says why when a document cannot be copied', async () => {
    const entries = open();
    const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
    jest.spyOn(files, 'pickDocuments').mockRejectedValue(new Error('No room'));
    await pickDocuments();
    await waitFor(() => expect(alert.mock.calls[0]?.[0]).toBe('Attachment is unsupported, try another one'));
    expect(entries()).toBeUndefined();
  });
});
