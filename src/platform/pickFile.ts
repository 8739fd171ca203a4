import { getDocumentAsync } from 'expo-document-picker';
import {
  getPendingResultAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { files } from './files';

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

/** A photo from the camera; `undefined` when the player took none. */
export async function takePhoto() {
  if (!(await requestCameraPermission())) throw new RefusedException('camera');
  return readFiles(await launchCameraAsync(PICTURE).catch(explain));
}

/** What was taken or picked while the phone had ended the app to make room for that. It is given once. */
export async function findLostPictures() {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? readFiles(result) : undefined;
}

/** A picture from the phone's library; `undefined` when the player picked none. */
export async function pickPicture() {
  return readFiles(await launchImageLibraryAsync(PICTURE).catch(explain));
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

function readFiles({ assets }: ImagePickerResult): PickedFile[] | undefined {
  return assets?.map(({ uri, mimeType, fileName, fileSize }) => {
    // A photo that was just taken may have no name yet.
    const name = fileName ?? uri.split('/').pop() ?? '';
    return {
      uri,
      ...(Platform.OS === 'android' ? describeCopy(uri, name) : { type: mimeType, fileName: name }),
      fileSize: measure(uri, fileSize),
    };
  });
}

/** Android tells of the picture as it is in the library. What it hands over is a compressed copy: PNG, or else JPEG. */
function describeCopy(uri: string, name: string) {
  const [type, ending] = uri.endsWith('.png') ? ['image/png', '.png'] : ['image/jpeg', '.jpg'];
  return { type, fileName: name.replace(/\.\w+$/, '') + ending };
}

/** The size of the file itself: what a picker tells may be that of another one. */
const measure = (uri: string, told?: number) => files?.size(uri) ?? told;
