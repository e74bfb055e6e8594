import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { coverFrameEntries } from '../back/own-history';

import { Loading } from './loading';
import type { WebPageProps } from './types';

type FrameWindow = Window & { ReactNativeWebView?: { postMessage(text: string): void } };

// Keeps pages from navigating the app's own tab. HTML that came as text gets no access to the app's storage either.
const RULES_FOR_PAGES =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-same-origin';
const RULES_FOR_HTML = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** Lets a page of another origin speak with the app as it does on a phone. */
const BRIDGE = `<!doctype html><script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };
  addEventListener('message', (event) => { if (event.source === parent) (0, eval)(event.data); });
</script>`;

/** Window of a page of the app's own origin; browsers don't give access to others. */
function ownWindow(frame: HTMLIFrameElement | null): FrameWindow | null {
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

function runInPage(page: Window | null, script: string) {
  const element = page?.document.createElement('script');
  if (!page || !element) return;
  element.textContent = script;
  page.document.documentElement.append(element);
}

export function WebPage({
  address = '',
  html,
  onNavigate,
  onMessage,
  scrollEnabled = true,
  isPrivate = false,
  playerOf,
  script,
  ref,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState(false);

  const isHtml = html !== undefined;

  function runScript(text: string) {
    if (isHtml) frame.current?.contentWindow?.postMessage(text, '*');
    else runInPage(ownWindow(frame.current), text);
  }
  useImperativeHandle(ref, () => ({ stop: () => ownWindow(frame.current)?.stop(), runScript }));

  useEffect(() => {
    if (!window.addEventListener) return;
    const handle = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (typeof data === 'string') onMessage?.(data);
      else if (typeof data?.pageAddress === 'string') onNavigate?.(data.pageAddress);
    };
    window.addEventListener('message', handle);
    return () => window.removeEventListener('message', handle);
  }, [onMessage, onNavigate]);

  function handleLoad() {
    if (loaded) coverFrameEntries();
    setLoaded(true);
    const page = ownWindow(frame.current);
    if (page) {
      page.ReactNativeWebView = { postMessage: (text) => onMessage?.(String(text)) };
      if (page.location.href !== 'about:blank') onNavigate?.(page.location.href);
    }
    if (script) runScript(script);
  }

  const content = isHtml
    ? { srcDoc: BRIDGE + html, sandbox: RULES_FOR_HTML }
    : { src: address || 'about:blank', sandbox: RULES_FOR_PAGES };
  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        ref={frame}
        title={testID ?? 'page'}
        onLoad={handleLoad}
        scrolling={scrollEnabled ? undefined : 'no'}
        allow={playerOf && 'autoplay'}
        referrerPolicy={isPrivate ? 'no-referrer' : undefined}
        style={frameStyle}
        {...content}
      />
      {loaded ? null : <Loading />}
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ page: { flex: 1 } });
