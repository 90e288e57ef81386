import { fileViewer } from '@/platform/file-viewer';
import { links } from '@/platform/links';
import { openFile } from './openFile';

it('hands local files to the viewer and web addresses to the browser, and opens nothing else', async () => {
  const view = jest.spyOn(fileViewer, 'open').mockResolvedValue();
  const browse = jest.spyOn(links, 'open').mockResolvedValue();
  await openFile('file:///cache/plan.pdf');
  await openFile('https://files.example/plan.pdf');
  await expect(openFile('javascript:alert(1)')).rejects.toThrow();
  expect(view.mock.calls).toEqual([['file:///cache/plan.pdf']]);
  expect(browse.mock.calls).toEqual([['https://files.example/plan.pdf']]);
});
