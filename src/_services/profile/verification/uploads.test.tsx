/*
 * Follows document files from being added on the page until the server has saved them, with the
 * real upload and document sagas on one store. A file passes two steps: an upload request that
 * returns a hash, then a save request that sends this hash with the side and the payment group.
 * The test answers both by hand, so it can leave the page, sign out or replace a file between
 * them. The queue lives in the store and not in the page, which is why uploads survive closing and
 * reopening it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUserLogout } from '@/core/session/actions';
import { deleteCopies } from '@/platform/pickedCopies';
import { startSlices } from '@/testing/startSlices';
import { profileFileUploader } from '../file-uploader/reducer';
import { fileUploadSaga } from '../file-uploader/sagas';
import { documentsSaga } from './sagas/documents';
import { EFileStatuses, readFileState } from './screens/documents/fileItems';
import { useDocumentUpload } from './screens/documents/useDocumentUpload';

jest.mock('@/platform/pickedCopies', () => ({ deleteCopies: jest.fn() }));
/**
 * Returns the paths deleted since the last call and forgets them, so each check sees only new
 * deletions. Two levels are flattened: the calls, and the list of paths in each call's arguments.
 */
const takeDeleted = () => jest.mocked(deleteCopies).mock.calls.splice(0).flat(2);

/** An upload request (`XMLHttpRequest`) whose progress and response the test controls. */
class FakeRequest extends EventTarget {
  DONE = 4;
  readyState = 1;
  status = 0;
  responseText = '';
  upload = new EventTarget();

  reportProgress(share: number) {
    return act(async () => {
      // A share of 0.4 becomes 40 of 100 bytes, which the page shows as 40 percent.
      const progress = { lengthComputable: true, loaded: share * 100, total: 100 };
      this.upload.dispatchEvent(Object.assign(new Event('progress'), progress));
    });
  }

  respond(status: number, data: object) {
    return act(async () => {
      Object.assign(this, { readyState: 4, status, responseText: JSON.stringify({ data }) });
      // Only this event is sent, so the state, status and body must be set before it.
      this.dispatchEvent(new Event('readystatechange'));
    });
  }
}

const file = (fileName: string, fileSize?: number) => ({
  uri: `file:///${fileName}`,
  type: 'image/png',
  fileName,
  fileSize,
});

function open() {
  const slices = startSlices({ profileFileUploader }, [fileUploadSaga, documentsSaga]);
  const openPage = () =>
    renderHook(() => useDocumentUpload(['front', 'back'], 'cards'), {
      wrapper: ({ children }) => <Provider store={slices.store}>{children}</Provider>,
    });
  // `reopen` replaces both variables, so the helpers below must read them when called; a copy
  // taken here would still point to the closed page.
  let { result, unmount } = openPage();
  return {
    ...slices,
    leave: () => unmount(),
    reopen: () => {
      ({ result, unmount } = openPage());
    },
    // The name and size form the file name, as in `front-100.png`, which the deletion checks rely
    // on.
    add: (name: string, size?: number) =>
      act(() => result.current.onFilesAdd(name, [file(`${name}-${size}.png`, size)])),
    remove: (name: string) => act(() => result.current.remove(name, result.current.getAreaFiles(name)[0]?._id ?? '')),
    /** Presses "Save", and returns the upload requests. */
    save: async () => {
      act(() => result.current.handleSaveButton());
      const requests: FakeRequest[] = [];
      // Each upload call is answered with a controllable request. Without anything to upload, the
      // list is empty.
      for (const call of slices.takeCalls()) {
        const request = new FakeRequest();
        requests.push(request);
        await act(() => call.answer(request));
      }
      return requests;
    },
    /** Returns the states of the files in each area. */
    areas: () => {
      const { queue } = slices.state().profileFileUploader;
      return ['front', 'back'].map((name) => {
        const upload = queue.find(({ identifier }) => identifier === name);
        return result.current.getAreaFiles(name).map((one) => readFileState(one, upload));
      });
    },
  };
}

const saved = (md5: string, type: string) => ({ document_md5: md5, document_type: type, payment_group: 'cards' });

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // Drops deletions left over from the previous test.
  takeDeleted();
});

it('saves the uploaded side, and shows an error for the other', async () => {
  const page = open();
  await page.add('front', 100);
  await page.add('back', 200);
  const [front, back] = await page.save();
  await front?.reportProgress(0.4);
  expect(page.areas()).toMatchObject([[{ loadPercent: 40 }], [{ loadPercent: 0 }]]);
  // Pressing "Save" again during the uploads must not start them twice.
  expect(await page.save()).toEqual([]);

  await front?.respond(200, { document_md5: 'f' });
  // Status 201 counts as a failure here, even though the response has a hash.
  await back?.respond(201, { document_md5: 'b' });
  expect(page.areas()).toMatchObject([
    [{ status: EFileStatuses.LOADED }],
    [{ status: EFileStatuses.ERROR_OTHER, error: 'Upload failed' }],
  ]);
  const [saving, ...others] = page.takeCalls();
  expect([saving?.request, others]).toEqual([saved('f', 'front'), []]);
  await act(() => saving?.answer({}) as Promise<void>);
  expect(page.areas()).toMatchObject([[], [{}]]);
  expect(page.takeNotices()).toEqual(['uploadFileSuccess']);
});

it('shows a notice about a failure on other pages, and restores the upload states when the page is reopened', async () => {
  const page = open();
  await page.add('front', 100);
  await page.add('back', 200);
  const [front, back] = await page.save();
  page.leave();
  await back?.respond(500, {});
  // The open page shows the error at the file; only after leaving is a notice needed.
  expect(page.takeNotices()).toEqual(['uploadFileError']);

  page.reopen();
  await front?.reportProgress(0.4);
  expect(page.areas()).toMatchObject([[{ loadPercent: 40 }], [{ error: 'Upload failed' }]]);
  expect(await page.save()).toEqual([]);
  await page.remove('back');
  await front?.respond(200, { document_md5: 'f' });
  expect(page.takeCalls().map(({ request }) => request)).toEqual([saved('f', 'front')]);
});

it('retries a failed save with the next upload', async () => {
  const page = open();
  await page.add('front', 100);
  const [front] = await page.save();
  await front?.respond(200, { document_md5: 'f' });
  const [saving] = page.takeCalls();
  await act(() => saving?.fail() as Promise<void>);
  expect(page.takeNotices()).toEqual(['uploadFileError']);

  await page.add('back', 200);
  const [back] = await page.save();
  await back?.respond(200, { document_md5: 'b' });
  const savings = page.takeCalls();
  // The first file keeps its hash `f` from the earlier upload, so its save is repeated together
  // with the new one.
  expect(savings.map(({ request }) => request)).toEqual([saved('f', 'front'), saved('b', 'back')]);
  for (const { answer } of savings) await act(() => answer({}));
  expect(page.state().profileFileUploader.queue).toEqual([]);
  expect(page.takeNotices()).toEqual(['uploadFileSuccess', 'uploadFileSuccess']);
});

it('ignores the response for a replaced file', async () => {
  const page = open();
  await page.add('front', 100);
  const [wrong] = await page.save();
  await page.remove('front');
  await page.add('front', 300);
  const [right] = await page.save();
  // The late answer belongs to the removed file and must not be saved as the new front side.
  await wrong?.respond(200, { document_md5: 'wrong' });
  expect(page.takeCalls()).toEqual([]);
  await right?.respond(200, { document_md5: 'right' });
  expect(page.takeCalls().map(({ request }) => request)).toEqual([saved('right', 'front')]);
});

it('continues after the page was closed, but cancels uploads on sign-out', async () => {
  const page = open();
  await page.add('front', 100);
  await page.add('back', 200);
  const [front, back] = await page.save();
  page.leave();
  await front?.respond(200, { document_md5: 'f' });
  expect(page.takeCalls()).toHaveLength(1);

  await act(async () => void page.dispatch(setUserLogout()));
  // An answer after sign-out must not cause a save.
  await back?.respond(200, { document_md5: 'b' });
  expect(page.takeCalls()).toEqual([]);
  expect(page.state().profileFileUploader.queue).toEqual([]);
});

it('rejects files that are too large or already added', async () => {
  const page = open();
  await page.add('front', 5_120_000);
  // The names differ but the sizes are equal, and that makes it a duplicate. The size itself is
  // exactly at the limit and still allowed.
  await page.add('back', 5_120_000);
  expect(page.areas()).toMatchObject([[{ error: '' }], [{ error: 'File already added' }]]);
  await page.remove('back');
  await page.add('back', 5_120_001);
  expect(page.areas()[1]).toMatchObject([{ error: 'File exceed limit', loadPercent: 100 }]);
  expect(await page.save()).toHaveLength(1);
});

it('accepts two files of unknown size', async () => {
  const page = open();
  // Two missing sizes are equal too, but must not count as a duplicate.
  await page.add('front');
  await page.add('back');
  expect(await page.save()).toHaveLength(2);
});

it('deletes the local copy of a file once it is saved, removed or abandoned', async () => {
  const page = open();
  await page.add('front', 100);
  await page.remove('front');
  expect(takeDeleted()).toEqual(['file:///front-100.png']);

  await page.add('front', 200);
  await page.add('back', 5_120_001);
  const [front] = await page.save();
  page.leave();
  // Leaving deletes only the rejected file's copy; the one being uploaded is still needed.
  expect(takeDeleted()).toEqual(['file:///back-5120001.png']);
  await front?.respond(200, { document_md5: 'f' });
  // Uploaded is not enough: the copy stays until the save has been answered.
  expect(takeDeleted()).toEqual([]);
  await act(() => page.takeCalls()[0]?.answer({}) as Promise<void>);
  expect(takeDeleted()).toEqual(['file:///front-200.png']);
});
