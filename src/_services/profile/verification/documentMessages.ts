import { useTranslation } from 'react-i18next';

/** The words of the upload areas and of what was sent before. */
export function useVerificationTranslationMessages() {
  const { t } = useTranslation();
  return {
    history: t('History'),
    seeExample: t('See an example'),
    frontSide: t('Front side'),
    backSide: t('Back side'),
    frontSideHistory: t('(front side)'),
    backSideHistory: t('(back side)'),
    fileAlreadyAdded: t('File already added'),
    save: t('Save'),
    getPicture: t('Upload your document or take a picture with your camera'),
    placeholder: t('JPEG, PNG or PDF files up to 5mb'),
    fileToBig: t('File exceed limit'),
    previewDisabled: t('Sorry, preview is not available'),
    camera: t('Camera'),
    gallery: t('Gallery'),
    document: t('PDF document'),
    remove: t('Remove'),
  };
}
