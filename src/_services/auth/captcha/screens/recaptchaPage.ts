import { settings } from '@/core/settings';
import { toScriptValue } from '@/platform/scriptValue';

/** HTML of an invisible page that runs reCAPTCHA once and posts the token. */
export function buildRecaptchaPage(siteKey: string, type: string) {
  const query = new URLSearchParams({ render: siteKey, onload: 'onRecaptchaLoadCallback' });
  const script = `${settings.captchaScript}?${query}`.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  // The log message keeps the spelling "srcipt", by which existing logs are searched.
  return `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>body { display: flex; align-items: flex-start; justify-content: flex-start }</style>
  </head>
  <body>
    <script>
      function onRecaptchaLoadCallback() {
        grecaptcha.ready(function () {
          grecaptcha.execute(${toScriptValue(siteKey)}, { action: ${toScriptValue(type)} }).then(
            function (token) { window.ReactNativeWebView.postMessage(token); },
            function (error) { console.error('Captcha srcipt error: ', error); }
          );
        });
      }
    </script>
    <script src="${script}" async defer></script>
  </body>
</html>`;
}
