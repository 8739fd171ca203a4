/*
 * Lets the player choose, preview and remove the file for one side of a document. `UploadArea`
 * shows either `PickPanel` or the chosen file, depending on whether its parent passes a file. Each
 * picked or restored file goes through `addFiles`, which checks the profile and the file type
 * before it hands the file to the parent. The parent owns the files, the store holds the upload's
 * progress, and only the picking error is local state. `FileRow` combines file and progress into a
 * status, an error and a percentage.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { useTranslation } from '@/core/language/useTranslation';
import { logFailure } from '@/core/log';
import { deleteCopies } from '@/platform/pickedCopies';
import {
  type PickedFile,
  pickDocument,
  pickPicture,
  RefusedException,
  requestCameraPermission,
  takePhoto,
} from '@/platform/pickFile';
import { SettingsButton } from '@/system/SettingsButton';
import { ButtonBox } from '@/ui/button';
import { LiveRegion } from '@/ui/feedback';
import { Icon, type IconName } from '@/ui/icon';
import { ImageLazyLoader } from '@/ui/image';
import { ProgressBar } from '@/ui/progress';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getFileUpload } from '../../../file-uploader/selectors';
import type { FileUploadQueueItem } from '../../../file-uploader/types';
import {
  useDragAndDropTranslationMessages,
  useVerificationTranslationMessages,
} from '../../../profileTranslationMessages';
import { takeRestoredFiles } from '../../interruptedSelection';
import { EFileStatuses, type FileItem, isAllowedType, MAX_SIZE, readFileState } from './fileItems';
import { useCheckingIsUserDataFilled } from './useCheckingIsUserDataFilled';

/**
 * Resolves to undefined if there are no files to add, and rejects with a `RefusedException` for
 * the expected refusals.
 */
type Picker = () => Promise<PickedFile[] | undefined>;
type RunPicker = (picker: Picker, isPhoto: boolean) => ReturnType<Picker>;

interface UploadAreaProps {
  name: Id;
  type: 'single' | 'front' | 'back';
  /** The area's file, or an empty list. */
  files: FileItem[];
  onFileAdd: (files: PickedFile[]) => void;
  /** Calls the picker, and remembers the page in case the system ends the app meanwhile. */
  runPicker: RunPicker;
  onRemove: (id: string) => void;
}

export function UploadArea({ name, type, files, onFileAdd, runPicker, onRemove }: UploadAreaProps) {
  const { frontSide, backSide } = useVerificationTranslationMessages();
  // The upload in the store is found by the area's name, so each side has its own progress.
  const upload = useSelector(getFileUpload(name));
  // Only the first file counts. While there is one, the picker is hidden, so the player has to
  // remove it before choosing another.
  const [file] = files;
  // `LiveRegion` stays mounted even without a file, because screen readers announce changes
  // reliably only in a region that already exists.
  return (
    <View style={stylesBase.area}>
      {type !== 'single' && <Typography align="center">{type === 'front' ? frontSide : backSide}</Typography>}
      {file ? <Preview file={file.file} /> : <PickPanel name={name} runPicker={runPicker} onPick={onFileAdd} />}
      <LiveRegion style={stylesBase.area}>
        {file && <FileRow file={file} upload={upload} onRemove={() => onRemove(file._id)} />}
      </LiveRegion>
    </View>
  );
}

interface PickPanelProps {
  name: Id;
  runPicker: RunPicker;
  onPick: (files: PickedFile[]) => void;
}

function PickPanel({ name, runPicker, onPick }: PickPanelProps) {
  const { getPicture, placeholder } = useDragAndDropTranslationMessages();
  const texts = useVerificationTranslationMessages();
  const themed = useStylesTheme(getStylesTheme);
  const warnIfProfileIncomplete = useCheckingIsUserDataFilled();
  // The value is also the key of the message in `texts`. A refusal with the reason `camera`
  // becomes `cameraRefused`, so each reason of `RefusedException` needs a message with that
  // ending.
  const [errorKey, setErrorKey] = useState<`${RefusedException['reason']}Refused` | 'pickingFailed' | 'pickingLost'>();
  // Asks for the permission before the camera is needed.
  useEffect(() => void requestCameraPermission().catch(logFailure), []);

  // The default covers the undefined that comes from a closed or failed picker.
  const addFiles = (files: PickedFile[] = []) => {
    // Also warns players who have closed the picker without a file.
    const isProfileIncomplete = warnIfProfileIncomplete();
    // An incomplete profile refuses all files, whatever their type.
    const accepted = isProfileIncomplete ? [] : files.filter(isAllowedType);
    // The copies of refused files are deleted here, as nothing else will receive them. The copies
    // of accepted files must stay, since the preview and the upload still read them.
    deleteCopies(files.flatMap((file) => (accepted.includes(file) ? [] : file.uri)));
    // `every` is true for an empty list, so closing the picker shows no error. With an incomplete
    // profile, the type isn't mentioned, as the warning already explains the refusal.
    if (!isProfileIncomplete && !files.every(isAllowedType)) setErrorKey('typeRefused');
    if (accepted.length) onPick(accepted);
  };
  const selectFile = async (picker: Picker, isPhoto: boolean) => {
    setErrorKey(undefined);
    // A refusal is a normal outcome and only shown, whereas other errors are also logged. Both end
    // in undefined, so `addFiles` below still runs and can warn about the profile.
    const files = await runPicker(picker, isPhoto).catch((error) => {
      const isExpected = error instanceof RefusedException;
      setErrorKey(isExpected ? `${error.reason}Refused` : 'pickingFailed');
      if (!isExpected) logFailure(error);
      return undefined;
    });
    addFiles(files);
  };
  /** Restores the area's files after the system has killed the app. */
  const restoreFiles = useEffectEvent(() => {
    // There are three outcomes: undefined means that there is nothing to restore, an empty list
    // means that the selection was lost and the player is told so, and files take the same checks
    // as freshly picked ones.
    const files = takeRestoredFiles(name);
    if (!files) return;
    if (files.length) addFiles(files);
    else setErrorKey('pickingLost');
  });
  // Runs once per mount. The effect event can read the current `name` and `addFiles` without being
  // a dependency.
  useEffect(() => restoreFiles(), []);
  // The two pickers for pictures get the size limit as an argument, while `pickDocument` takes
  // none. The icon also serves as the key, and `camera` marks the file as a photo for `runPicker`.
  const pickers: [icon: IconName, label: string, picker: Picker][] = [
    ['camera', texts.camera, () => takePhoto(MAX_SIZE)],
    ['gallery', texts.gallery, () => pickPicture(MAX_SIZE)],
    ['file', texts.document, pickDocument],
  ];
  // The settings button appears only for a refused camera or storage permission, not for the other
  // errors.
  return (
    <View style={[stylesBase.panel, themed.panel]}>
      <Typography strong align="center">
        {getPicture}
      </Typography>
      <Typography size="sm" align="center" kind="primary-1-300">
        {placeholder}
      </Typography>
      <View style={stylesBase.ways}>
        {pickers.map(([icon, label, picker]) => (
          <ButtonBox
            key={icon}
            accessibilityLabel={label}
            onPress={() => selectFile(picker, icon === 'camera')}
            style={stylesBase.way}
          >
            <Icon name={icon} size={48} color="brand-color-2-500" />
          </ButtonBox>
        ))}
      </View>
      <LiveRegion>{errorKey && <Typography align="center">{texts[errorKey]}</Typography>}</LiveRegion>
      {(errorKey === 'cameraRefused' || errorKey === 'storageRefused') && <SettingsButton />}
    </View>
  );
}

function Preview({ file: { uri, type } }: { file: PickedFile }) {
  const { previewDisabled } = useDragAndDropTranslationMessages();
  // An image component can't draw a PDF, so a text takes its place.
  if (type === 'application/pdf') return <Typography align="center">{previewDisabled}</Typography>;
  return <ImageLazyLoader src={{ uri }} fit="contain" fullSize style={stylesBase.preview} />;
}

/**
 * Each status that `readFileState` can return needs a color here, since `FileRow` looks it up
 * without a fallback.
 */
const progressBarColors = {
  [EFileStatuses.WAITING]: 'info',
  [EFileStatuses.LOADING]: 'info',
  [EFileStatuses.LOADED]: 'primary',
  [EFileStatuses.ERROR_OTHER]: 'danger',
} as const;

interface FileRowProps {
  file: FileItem;
  upload?: FileUploadQueueItem;
  onRemove: () => void;
}

function FileRow({ file, upload, onRemove }: FileRowProps) {
  const { t } = useTranslation();
  const { remove } = useVerificationTranslationMessages();
  // `upload` is undefined as long as the store has no upload for this area, so the status must
  // also follow from the file alone.
  const { status, error, loadPercent } = readFileState(file, upload);
  const color = error ? 'error-500' : 'primary-1-400';
  // A loaded file can't be removed any more, so its button disappears. An empty `error` means that
  // there is none: the row keeps its normal color and shows no message.
  return (
    <View style={stylesBase.file}>
      <View style={stylesBase.name}>
        <Icon name="file" size={20} color={color} />
        <Typography kind={color} numberOfLines={1} style={stylesBase.grow}>
          {file.file.fileName}
        </Typography>
        {status !== EFileStatuses.LOADED && (
          <ButtonBox accessibilityLabel={remove} onPress={onRemove}>
            <Icon name="cross" size={20} color="primary-1-300" />
          </ButtonBox>
        )}
      </View>
      <ProgressBar
        label={file.file.fileName ?? ''}
        mode="mini"
        size="full"
        max={100}
        current={loadPercent}
        color={progressBarColors[status]}
      />
      {error !== '' && (
        <Typography kind="error-500" align="center">
          {t(error)}
        </Typography>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  area: { gap: 12 },
  panel: { alignItems: 'center', gap: 8, padding: 16, borderWidth: 1, borderStyle: 'dashed', borderRadius: 8 },
  ways: { flexDirection: 'row', gap: 32, marginTop: 8 },
  way: { padding: 4 },
  preview: { width: '100%', height: 200 },
  file: { gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  grow: { flex: 1 },
});

/**
 * The border color depends on the theme, so it can't be part of the static styles above.
 * `PickPanel` puts it after them.
 */
const getStylesTheme = ({ colors }: Theme) => ({ panel: { borderColor: colors['primary-1-300'] } });
