/*
 * Shows the upload part of a verification page: example pictures, one upload area per document
 * side and a save button. `useDocumentUpload` holds the files of all areas, and the areas reach it
 * only through callbacks bound to their name. So the areas know nothing of each other, while the
 * hook decides for all of them whether saving is shown and possible. Pressing an example opens its
 * full picture in a modal.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { Button, ButtonBox } from '@/ui/button';
import { ImageLazyLoader } from '@/ui/image';
import { Typography } from '@/ui/typography';
import { EProfileModalNames, useProfileModal } from '../../../modals';
import { useVerificationTranslationMessages } from '../../../profileTranslationMessages';
import type { ExamplePicture } from '../../types';
import { getExampleImages } from './examples';
import { UploadArea } from './UploadArea';
import { useDocumentUpload } from './useDocumentUpload';

interface DocumentUploadProps {
  /** Names of the upload areas: a single one, or one for each side of the document. */
  documentType: Id[];
  /** Payment method that the documents belong to. */
  paymentGroup?: Id;
  /** The document's category or, if it has none, its type. */
  type: string;
  /** Example pictures from the server, for documents without pictures in the app. */
  images?: string[];
}

/**
 * The names in `documentType` serve as React keys and as keys to the hook's files, so they must be
 * distinct. An empty list gives no upload areas.
 */
export function DocumentUpload({ documentType, paymentGroup, type, images }: DocumentUploadProps) {
  const { save } = useVerificationTranslationMessages();
  const upload = useDocumentUpload(documentType, paymentGroup);
  return (
    <View style={stylesBase.block}>
      <Examples type={type} images={images} />
      {documentType.map((name, index) => (
        <UploadArea
          key={name}
          name={name}
          type={getTypeForUploadArea(documentType, index)}
          files={upload.getAreaFiles(name)}
          onFileAdd={(picked) => upload.onFilesAdd(name, picked)}
          runPicker={(picker, isPhoto) => upload.runPicker(name, picker, isPhoto)}
          onRemove={(id) => upload.remove(name, id)}
        />
      ))}
      {upload.showSaveButton && (
        <Button
          kind="primary1"
          text={save}
          disabled={!upload.canSave}
          onPress={upload.handleSaveButton}
          style={stylesBase.save}
        />
      )}
    </View>
  );
}

/**
 * The position alone decides the side: with two names the first is the front and the second the
 * back, whatever they are called. A single name gets no side.
 */
function getTypeForUploadArea(documentType: Id[], index: number) {
  if (documentType.length === 1) return 'single';
  return index === 0 ? 'front' : 'back';
}

function Examples({ type, images }: Pick<DocumentUploadProps, 'type' | 'images'>) {
  const { seeExample } = useVerificationTranslationMessages();
  // The selector and the modal hook run before the early return, since hooks may not be skipped
  // between renders.
  const examples = getExampleImages(type, images, useSelector(getInitDataMediaUrlSelector));
  const openDocsModal = useProfileModal(EProfileModalNames.bigImageInModal);
  if (!examples.length) return null;
  // `full` isn't necessarily a string, so it is converted for the key, and it must differ between
  // the examples. The labels count from 1, as the thumbnails have no text for screen readers.
  return (
    <View style={stylesBase.examples}>
      <Typography>{seeExample}:</Typography>
      <View style={stylesBase.pictures}>
        {examples.map(({ full, small }, index) => (
          <ButtonBox
            key={String(full)}
            accessibilityLabel={`${seeExample} ${index + 1}`}
            onPress={() => openDocsModal({ imageSrc: { original: full } })}
          >
            <Thumbnail picture={small} />
          </ButtonBox>
        ))}
      </View>
    </View>
  );
}

/**
 * A string is the address of a picture to load, while other values go straight to `Image` as its
 * source.
 */
const Thumbnail = ({ picture }: { picture: ExamplePicture }) =>
  typeof picture === 'string' ? (
    <ImageLazyLoader src={{ uri: picture }} fullSize style={stylesBase.picture} />
  ) : (
    <Image source={picture} style={stylesBase.picture} />
  );

const stylesBase = StyleSheet.create({
  block: { gap: 24 },
  examples: { gap: 8 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  picture: { width: 120, height: 80, borderRadius: 4, overflow: 'hidden' },
  save: { alignSelf: 'center' },
});
