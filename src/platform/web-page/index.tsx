import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { links } from '../links';

import { Loading, LoadingFailed } from './loading';
import type { WebPageProps } from './types';

// Left to itself, the view asks Android first whether anything opens these, and is told no.
const outside = ['tel:', 'mailto:', 'sms:'];

/** Hands a link to the phone if it is for another app; anything else is loaded. */
function isForPage({ url }: { url: string }) {
  if (!outside.some((scheme) => url.startsWith(scheme))) return true;
  links.openAddress(url).catch(() => {});
  return false;
}

// A script has to end with a value that the phone can carry back.
const complete = (script: string) => `${script}\n;true;`;

export function WebPage({
  address = '',
  html,
  onNavigate,
  onMessage,
  isPrivate = false,
  playerOf,
  script,
  ref,
  ...rest
}: WebPageProps) {
  const view = useRef<WebView>(null);

  /** Clears the cache: an incognito view doesn't read from it, but still writes into it. */
  function forget() {
    view.current?.clearCache(true);
    view.current?.clearFormData?.();
    view.current?.clearHistory?.();
  }
  useImperativeHandle(ref, () => ({
    stop: () => view.current?.stopLoading(),
    runScript: (text) => view.current?.injectJavaScript(complete(text)),
  }));

  return (
    <WebView
      ref={view}
      source={html === undefined ? { uri: address, ...(playerOf && { headers: { Referer: playerOf } }) } : { html }}
      mediaPlaybackRequiresUserAction={!playerOf}
      allowsInlineMediaPlayback={Boolean(playerOf)}
      originWhitelist={['http://*', 'https://*', ...outside]}
      onShouldStartLoadWithRequest={isForPage}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={script && complete(script)}
      startInLoadingState
      renderLoading={() => <Loading />}
      renderError={() => <LoadingFailed />}
      // By default the library writes the address into the log.
      onError={() => {}}
      incognito={isPrivate}
      onLoadEnd={isPrivate ? forget : undefined}
      {...rest}
    />
  );
}
