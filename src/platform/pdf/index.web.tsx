import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Loading } from '../web-page/loading';

import type { PdfViewProps } from './types';

/** Nothing to do: browsers drop each document as its window closes. */
export async function forgetDocuments() {}

/** Fetches the file itself, since a frame can't send headers, and shows it in the browser's own viewer. */
export function PdfView({ address, headers, style, testID }: PdfViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  const [file, setFile] = useState<string>();
  useEffect(() => {
    const request = new AbortController();
    let held: string | undefined;
    async function load() {
      if (!address) return;
      const answer = await fetch(address, { headers, signal: request.signal });
      if (!answer.ok) return;
      // Always typed as PDF, so that nothing in it may run as a page.
      held = URL.createObjectURL(new Blob([await answer.arrayBuffer()], { type: 'application/pdf' }));
      setFile(held);
    }
    load()
      .catch(() => {})
      .finally(() => setIsLoading(false));
    return () => {
      request.abort();
      if (held) URL.revokeObjectURL(held);
    };
  }, [address, headers]);

  return (
    <View style={style} testID={testID}>
      {file && <iframe src={file} title={testID} style={{ flex: 1, border: 0 }} />}
      {isLoading && <Loading />}
    </View>
  );
}
