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
  /** The file's address on this phone. */
  uri: string;
  /** Its MIME type. */
  type?: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
}

const PICTURE = {
  mediaTypes: 'images',
  /** Untouched photos are larger than what the server takes. */
  quality: 0.7,
  /** The library of an iPhone would give its own format, which the server doesn't take. */
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
} as const;

/** The player doesn't let the app use what a photo needs, or has picked what is none. */
export class RefusedException extends Error {
  constructor(readonly what: 'camera' | 'storage' | 'type') {
    super(`Refused: ${what}`);
  }
}

/** A photo from the camera, of at most so many bytes; `undefined` when the player took none. */
export async function takePhoto(most: number) {
  if (!(await requestCameraPermission())) throw new RefusedException('camera');
  return readFiles(await launchCameraAsync(PICTURE).catch(explain), most);
}

/** The photo that was taken while the phone had ended the app: `getPendingResultAsync` doesn't outlive the process. */
export async function findLostPhoto(since: number, most: number) {
  const uri = findPhoto(since);
  return uri ? readPicture({ uri }, most) : undefined;
}

/** A picture from the phone's library; `undefined` when the player picked none. */
export async function pickPicture(most: number) {
  return readFiles(await launchImageLibraryAsync(PICTURE).catch(explain), most);
}

/** A PDF document of the phone; `undefined` when the player picked none. */
export async function pickDocument(): Promise<PickedFile[] | undefined> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf' });
  return assets?.map(({ uri, mimeType, name, size }) => ({
    uri,
    type: mimeType,
    fileName: name,
    fileSize: measure(uri, size),
  }));
}

export async function requestCameraPermission() {
  return (await requestCameraPermissionsAsync()).granted;
}

function explain(error: Error & { code?: string }): never {
  // Only a browser lets the player pick what is no picture, and its picker fails then.
  if (Platform.OS === 'web') throw new RefusedException('type');
  // Before Android 10 the camera hands its photo over by the storage.
  throw error.code === 'ERR_USER_REJECTED_PERMISSIONS' ? new RefusedException('storage') : error;
}

async function readFiles({ assets }: ImagePickerResult, most: number) {
  return assets ? Promise.all(assets.map((asset) => readPicture(asset, most))) : undefined;
}

type Picture = Pick<ImagePickerAsset, 'uri' | 'mimeType' | 'fileName' | 'fileSize'>;

async function readPicture({ uri, mimeType, fileName, fileSize }: Picture, most: number): Promise<PickedFile> {
  // A photo that was just taken may have no name yet.
  const name = fileName ?? uri.split('/').pop() ?? '';
  const size = measure(uri, fileSize);
  const copy = size && size > most ? await shrinkPicture(uri, most) : uri;
  if (copy !== uri) deleteCopies([uri]);
  return {
    uri: copy,
    ...(Platform.OS === 'android' || copy !== uri ? describeCopy(copy, name) : { type: mimeType, fileName: name }),
    fileSize: measure(copy, size),
  };
}

/** Android tells of the picture as it is in the library. What it hands over is a compressed copy: PNG, or else JPEG. */
function describeCopy(uri: string, name: string) {
  const [type, ending] = uri.endsWith('.png') ? ['image/png', '.png'] : ['image/jpeg', '.jpg'];
  return { type, fileName: name.replace(/\.\w+$/, '') + ending };
}

/** The size of the file itself: what a picker tells may be that of another one. */
const measure = (uri: string, told?: number) => files?.size(uri) ?? told;
