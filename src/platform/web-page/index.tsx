import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { links } from '../links';

import { Loading, LoadingFailed } from './loading';
import type { WebPageProps } from './types';

/** "bank://pay" of "intent://pay#Intent;scheme=bank;package=com.bank;end", which only Android's own browser opens. */
const appAddress = (url: string) => url.replace(/^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*$/, '$2:$1');

/** Loads pages and their frames; any other link is for another app, such as the telephone or a bank's own. */
function isForPage({ url }: { url: string }) {
  if (/^(https?|about|data|blob):/i.test(url)) return true;
  links.openAddress(appAddress(url)).catch(() => {});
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
  loadsOnce,
  playerOf,
  script,
  ref,
  ...rest
}: WebPageProps) {
  const isAndroid = Platform.OS === 'android';
  const view = useRef<WebView<object>>(null);
  const hasShown = useRef(false);
  const [{ opening, isGone }, setOpening] = useState({ opening: 0, isGone: false });
  const retry = loadsOnce ? undefined : () => setOpening({ opening: opening + 1, isGone: false });

  /** Android reports an address only once its page has answered, but asks before. iPhones ask about frames, too. */
  function mayLoad({ url }: { url: string }) {
    if (isAndroid && /^https?:/i.test(url)) onNavigate?.(url);
    return isForPage({ url });
  }

  /** Clears the cache: on Android a view that doesn't read from it still writes into it. */
  function forget() {
    view.current?.clearCache(true);
    view.current?.clearFormData?.();
    view.current?.clearHistory?.();
  }
  useImperativeHandle(ref, () => ({
    stop: () => view.current?.stopLoading(),
    runScript: (text) => view.current?.injectJavaScript(complete(text)),
  }));

  // The system may end a page's process, say while a bank's own app is open. Its view stays white for good.
  const showGone = () => setOpening({ opening, isGone: true });
  if (isGone) {
    return (
      <View style={[styles.page, rest.style]} testID={rest.testID}>
        <LoadingFailed onRetry={retry} />
      </View>
    );
  }

  return (
    <WebView
      key={opening}
      ref={view}
      source={html === undefined ? { uri: address, ...(playerOf && { headers: { Referer: playerOf } }) } : { html }}
      mediaPlaybackRequiresUserAction={!playerOf}
      allowsInlineMediaPlayback={Boolean(playerOf)}
      // For addresses that aren't listed, the view asks Android whether anything opens them, and is told no.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={script && complete(script)}
      // Links for a new window open in this one, as on iPhones: Android would draw theirs nowhere.
      setSupportMultipleWindows={false}
      startInLoadingState
      renderLoading={() => <Loading />}
      renderError={() => <LoadingFailed onRetry={retry} />}
      onLoad={() => void (hasShown.current = true)}
      // By default the library logs the address and covers the page, though a bank's on an iPhone still works.
      onError={(event) => !isAndroid && loadsOnce && hasShown.current && event.preventDefault()}
      onRenderProcessGone={showGone}
      onContentProcessDidTerminate={showGone}
      // On Android it would delete all cookies of the app.
      incognito={isPrivate && !isAndroid}
      cacheEnabled={!isPrivate}
      saveFormDataDisabled={isPrivate}
      onLoadEnd={isPrivate && isAndroid ? forget : undefined}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
