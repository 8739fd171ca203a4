import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export interface PickedFile {
  /** The file's address on this phone. */
  uri: string;
  /** Its MIME type. */
  type?: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
}

/** A camera's untouched photos are larger than what the server takes. */
const PHOTO_QUALITY = 0.7;

/** The player doesn't let the app use the camera. */
export class CameraRefusedException extends Error {}

/** A photo from the camera; `undefined` when the player took none. */
export async function takePhoto() {
  if (!(await requestCameraPermission())) throw new CameraRefusedException();
  return readFiles(await launchCameraAsync({ mediaTypes: 'images', quality: PHOTO_QUALITY }));
}

/** A picture from the phone's library; `undefined` when the player picked none. */
export async function pickPicture() {
  return readFiles(await launchImageLibraryAsync({ mediaTypes: 'images' }));
}

/** A PDF document of the phone; `undefined` when the player picked none. */
export async function pickDocument(): Promise<PickedFile[] | undefined> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf' });
  return assets?.map(({ uri, mimeType, name, size }) => ({ uri, type: mimeType, fileName: name, fileSize: size }));
}

export async function requestCameraPermission() {
  return (await requestCameraPermissionsAsync()).granted;
}

function readFiles({ assets }: ImagePickerResult): PickedFile[] | undefined {
  return assets?.map(({ uri, mimeType, fileName, fileSize }) => ({
    uri,
    type: mimeType,
    fileName: fileName ?? undefined,
    fileSize,
  }));
}
