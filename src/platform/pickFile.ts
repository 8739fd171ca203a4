import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { files } from './files';
import { deleteCopies, findPhoto } from './pickedCopies';
import { shrinkPicture } from './shrinkPicture';

export interface PickedFile {
  uri: string;
  /** MIME type. */
  type?: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
}

const PICTURE_OPTIONS = {
  mediaTypes: 'images',
  /** Compressed, since original photos exceed the server's limit. */
  quality: 0.7,
  /** JPEG instead of HEIC, which the server doesn't accept. */
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
} as const;

/** The player denied a permission or picked a file of the wrong type. */
export class RefusedException extends Error {
  constructor(readonly reason: 'camera' | 'storage' | 'type') {
    super(`Refused: ${reason}`);
  }
}

/** `maxSize` is in bytes. */
export async function takePhoto(maxSize: number) {
  if (!(await requestCameraPermission())) throw new RefusedException('camera');
  return readFiles(await launchCameraAsync(PICTURE_OPTIONS).catch(rethrow), maxSize);
}

/** Finds the photo if Android killed the app behind the camera. Expo's `getPendingResultAsync` doesn't work then. */
export async function findLostPhoto(since: number, maxSize: number) {
  const uri = findPhoto(since);
  return uri ? readPicture({ uri }, maxSize) : undefined;
}

export async function pickPicture(maxSize: number) {
  if (Platform.OS !== 'web') return readFiles(await launchImageLibraryAsync(PICTURE_OPTIONS).catch(rethrow), maxSize);
  // In browsers, that picker fails if a photo has no type because its name has no ending.
  const { assets } = await getDocumentAsync({ type: 'image/*' });
  const pictures = assets?.map(({ name, size, ...asset }) => ({ ...asset, fileName: name, fileSize: size }));
  return readFiles({ assets: pictures }, maxSize);
}

export async function pickDocument(): Promise<PickedFile[] | undefined> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf' });
  return assets?.map(({ uri, mimeType, name, size }) => ({
    uri,
    type: mimeType,
    fileName: name,
    fileSize: measureSize(uri, size),
  }));
}

export async function requestCameraPermission() {
  return (await requestCameraPermissionsAsync()).granted;
}

function rethrow(error: Error & { code?: string }): never {
  // In a browser the player can pick any file, and the picker fails if it isn't a picture.
  if (Platform.OS === 'web') throw new RefusedException('type');
  // Before Android 10 the camera needs access to the storage.
  throw error.code === 'ERR_USER_REJECTED_PERMISSIONS' ? new RefusedException('storage') : error;
}

async function readFiles({ assets }: { assets?: Picture[] | null }, maxSize: number) {
  return assets ? Promise.all(assets.map((asset) => readPicture(asset, maxSize))) : undefined;
}

type Picture = Pick<ImagePickerAsset, 'uri' | 'mimeType' | 'fileName' | 'fileSize'>;

async function readPicture({ uri, mimeType, fileName, fileSize }: Picture, maxSize: number): Promise<PickedFile> {
  const name = fileName ?? uri.split('/').pop() ?? '';
  const size = measureSize(uri, fileSize);
  const isTooLarge = size !== undefined && size > maxSize;
  // Phones convert pictures by themselves, browsers return any type, such as WebP.
  const isForeign = Platform.OS === 'web' && mimeType !== 'image/jpeg' && mimeType !== 'image/png';
  const copy = isTooLarge || isForeign ? await shrinkPicture(uri, maxSize) : undefined;
  if (copy) deleteCopies([uri]);
  // Android's picker always returns a compressed copy, but reports the type and name of the original.
  const isRecompressed = copy !== undefined || Platform.OS === 'android';
  const final = copy ?? { uri, size };
  return {
    uri: final.uri,
    ...(isRecompressed ? describeRecompressed(final.uri, name) : { type: mimeType, fileName: name }),
    fileSize: final.size,
  };
}

function describeRecompressed(uri: string, name: string) {
  const [type, ending] = uri.endsWith('.png') ? ['image/png', '.png'] : ['image/jpeg', '.jpg'];
  return { type, fileName: name.replace(/\.\w+$/, '') + ending };
}

/** The size given by the picker may be that of the original. */
const measureSize = (uri: string, reported?: number) => files?.size(uri) ?? reported;
