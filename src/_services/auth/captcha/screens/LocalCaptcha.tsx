import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { ButtonBox } from '@/ui/button';
import { Spinner } from '@/ui/feedback';
import { SERVER_ERROR, ValidatedInput, type ValidatedInputProps } from '@/ui/form';
import { IconBox } from '@/ui/icon-box';
import { ImageLazyLoader } from '@/ui/image';
import { getCaptcha, setCaptchaErrorMessageAction } from '../actions';
import { useLocalCaptchaTranslationMessages } from '../messages';
import {
  getCaptchaErrorMessageSelector,
  getCaptchaRequestStatus,
  getCaptcha as getCaptchaSelector,
  getIsCaptchaInUse,
} from '../selectors';
import { ECaptchaTypeName } from '../types';

const CODE_LENGTH = 4;

export type LocalCaptchaProps = Partial<ValidatedInputProps>;

export function LocalCaptcha({ children, ...props }: LocalCaptchaProps) {
  const { placeholderCaptcha, fieldIsToShort, newPicture } = useLocalCaptchaTranslationMessages();
  const { fontScale } = useWindowDimensions();
  const dispatch = useDispatch();
  // Only for the button: shows a notice if the request fails.
  const dispatchAndWait = useDispatchAndWait();
  const { getValues, getFieldState, setValue, setError, resetField } = useFormContext();
  const picture = useSelector(getCaptchaSelector);
  const isPending = useSelector(getCaptchaRequestStatus) === ERequestStatus.PENDING;
  const isInUse = useSelector(getIsCaptchaInUse);
  const errorMessage = useSelector(getCaptchaErrorMessageSelector);
  const { getState } = useStore<RootState>();
  const isOffline = useIsOfflineScreenShown();

  useEffect(() => {
    setValue('captcha_type', ECaptchaTypeName.INTERNAL);
    dispatch(getCaptcha());
  }, [setValue, dispatch]);

  useEffect(() => {
    if (!isOffline && getCaptchaRequestStatus(getState()) === ERequestStatus.REJECTED) dispatch(getCaptcha());
  }, [isOffline, getState, dispatch]);

  useEffect(() => {
    // A picture is valid for one submission only.
    if (!isInUse && getValues('captcha')) dispatch(getCaptcha());
  }, [isInUse, getValues, dispatch]);

  const clearCode = useEffectEvent(() => {
    // Also makes the form invalid, unless it shows an error of the old picture.
    resetField('captcha', { defaultValue: '', keepError: Boolean(getFieldState('captcha').error) });
  });
  useEffect(() => {
    if (isPending) return () => clearCode();
  }, [isPending]);

  useEffect(() => {
    if (!errorMessage) return;
    setError('captcha', { type: SERVER_ERROR, message: errorMessage }, { shouldFocus: true });
    // Reset, so that the same error triggers the effect again.
    dispatch(setCaptchaErrorMessageAction(''));
  }, [errorMessage, setError, dispatch]);

  return (
    <View style={stylesBase.row}>
      <View style={stylesBase.picture}>
        {picture ? (
          <ImageLazyLoader
            // The URL from the server can contain a space, which makes it invalid.
            src={{ uri: picture.captcha_img?.replace(' ', '') }}
            fullSize
            fit="contain"
            accessibilityLabel={placeholderCaptcha}
          />
        ) : (
          isPending && <Spinner />
        )}
      </View>
      <ButtonBox accessibilityLabel={newPicture} disabled={isPending} onPress={() => dispatchAndWait(getCaptcha())}>
        <IconBox icon="captcha" size="l" disabled={isPending} />
      </ButtonBox>
      <ValidatedInput
        {...props}
        name="captcha"
        // This label is the same in all languages.
        accessibilityLabel="captcha"
        placeholder={placeholderCaptcha}
        maxLength={CODE_LENGTH}
        validateOptions={{ required: true, minLength: { value: CODE_LENGTH, message: fieldIsToShort } }}
        hideAdornment
        autoComplete="off"
        autoCorrect={false}
        // With large text, the input moves to a line of its own.
        style={[stylesBase.input, { flexBasis: 160 * fontScale }]}
      />
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8, width: '100%' },
  picture: { width: 95, height: 40, borderRadius: 4, overflow: 'hidden' },
  // With `flexShrink` it would never wrap on phones.
  input: { flexGrow: 1, flexShrink: 0, width: 'auto', maxWidth: '100%' },
});
