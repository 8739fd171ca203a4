import { files } from './files';
import { deleteCopies } from './pickedCopies';
import { shrinkPicture } from './shrinkPicture';

jest.mock('./files', () => ({ files: { size: jest.fn() } }));
jest.mock('./pickedCopies', () => ({ deleteCopies: jest.fn() }));
jest.mock('expo-image', () => ({
  Image: { loadAsync: async (uri: string, { maxWidth }: { maxWidth: number }) => ({ uri, maxWidth, release() {} }) },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: ({ maxWidth }: { maxWidth: number }) => ({
      renderAsync: async () => ({ saveAsync: async () => ({ uri: `file:///${maxWidth}.jpg` }), release() {} }),
      release() {},
    }),
  },
}));

it('shrinks a picture until it fits and deletes larger copies', async () => {
  jest
    .mocked(files as NonNullable<typeof files>)
    .size.mockImplementation((uri) => Number.parseInt(uri.slice(8), 10) * 2000);
  expect(await shrinkPicture('file:///photo.jpg', 5_000_000)).toEqual({ uri: 'file:///2304.jpg', size: 4_608_000 });
  expect(jest.mocked(deleteCopies).mock.calls).toEqual([[['file:///4096.jpg']], [['file:///3072.jpg']]]);
});
