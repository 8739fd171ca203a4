import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getApiUrl } from '@/core/global/apiUrl';
import { WebView } from '@/platform/webView';
import { setGoogleRecaptchaAction } from '../actions';
import { getRecaptchaRequestCount } from '../selectors';
import { buildRecaptchaPage } from './recaptchaPage';

export interface SendRecaptchaProps {
  siteKey: string;
  type: 'user_login' | 'user_register';
}

/** Invisible reCAPTCHA page. Dispatches a token when it has loaded, and again after each `getGoogleRecaptchaAction`. */
export default function SendRecaptcha({ siteKey, type }: SendRecaptchaProps) {
  const dispatch = useDispatch();
  const requestCount = useSelector(getRecaptchaRequestCount);
  const path = type === 'user_login' ? '/login' : '/registration';
  return (
    <View aria-hidden style={stylesBase.invisible}>
      <WebView
        // A page returns only one token, so each request mounts a new page.
        key={requestCount}
        // With this base URL, reCAPTCHA sees a page of the server's own site.
        source={{ html: buildRecaptchaPage(siteKey, type), baseUrl: getApiUrl() + path }}
        onMessage={(token) => dispatch(setGoogleRecaptchaAction(token))}
        nativeProps={{ scalesPageToFit: true, automaticallyAdjustContentInsets: true }}
      />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  invisible: { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden', pointerEvents: 'none' },
});
