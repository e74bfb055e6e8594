import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { Loading } from './loading';
import type { WebPageProps } from './types';

// A script's last value has to be one that the phone can carry back.
const complete = (script: string) => `${script}\n;true;`;

export function WebPage({ address = '', html, onNavigate, onMessage, script, ref, ...rest }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    stop: () => view.current?.stopLoading(),
    runScript: (text) => view.current?.injectJavaScript(complete(text)),
  }));

  return (
    <WebView
      ref={view}
      source={html === undefined ? { uri: address } : { html }}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={script && complete(script)}
      startInLoadingState
      renderLoading={() => <Loading />}
      {...rest}
    />
  );
}
