import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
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
  return readFiles(await launchImageLibraryAsync(PICTURE_OPTIONS).catch(rethrow), maxSize);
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

async function readFiles({ assets }: ImagePickerResult, maxSize: number) {
  return assets ? Promise.all(assets.map((asset) => readPicture(asset, maxSize))) : undefined;
}

type Picture = Pick<ImagePickerAsset, 'uri' | 'mimeType' | 'fileName' | 'fileSize'>;

async function readPicture({ uri, mimeType, fileName, fileSize }: Picture, maxSize: number): Promise<PickedFile> {
  const name = fileName ?? uri.split('/').pop() ?? '';
  const size = measureSize(uri, fileSize);
  const isTooLarge = size !== undefined && size > maxSize;
  const finalUri = isTooLarge ? await shrinkPicture(uri, maxSize) : uri;
  if (isTooLarge) deleteCopies([uri]);
  // Android's picker always returns a compressed copy, but reports the type and name of the original.
  const isRecompressed = isTooLarge || Platform.OS === 'android';
  return {
    uri: finalUri,
    ...(isRecompressed ? describeRecompressed(finalUri, name) : { type: mimeType, fileName: name }),
    fileSize: measureSize(finalUri, size),
  };
}

function describeRecompressed(uri: string, name: string) {
  const [type, ending] = uri.endsWith('.png') ? ['image/png', '.png'] : ['image/jpeg', '.jpg'];
  return { type, fileName: name.replace(/\.\w+$/, '') + ending };
}

/** The size given by the picker may be that of the original. */
const measureSize = (uri: string, reported?: number) => files?.size(uri) ?? reported;
