/*
 * Translates the texts for choosing, uploading and listing documents. As a hook, it must be called
 * at the top level of a component or another hook. Each call returns a new object, so effects
 * should depend on single texts rather than on the whole result.
 */
import { useTranslation } from '@/core/language/useTranslation';

/** Texts of the upload areas and the document history. */
export function useVerificationTranslationMessages() {
  const { t } = useTranslation();
  // The sides have two versions, and the history uses the ones in brackets.
  return {
    history: t('History'),
    seeExample: t('See an example'),
    frontSide: t('Front side'),
    backSide: t('Back side'),
    frontSideHistory: t('(front side)'),
    backSideHistory: t('(back side)'),
    fileAlreadyAdded: t('File already added'),
    save: t('Save'),
    camera: t('Camera'),
    cameraRefused: t('To take a photo, please allow the camera in the settings of your phone.'),
    storageRefused: t('To take a photo, please allow files and media in the settings of your phone.'),
    pickingFailed: t('This didn’t work. Please try it again, or in another way.'),
    pickingLost: t('Your phone closed the app before it got the file. Please take or choose it again.'),
    typeRefused: t('Please choose a JPEG, PNG or PDF file.'),
    gallery: t('Gallery'),
    document: t('PDF document'),
    remove: t('Remove'),
  };
}
