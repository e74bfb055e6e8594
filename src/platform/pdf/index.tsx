import { useEffect, useState } from 'react';
import BlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';

import { Loading } from '../web-page/loading';

import type { PdfViewProps } from './types';

/** Deletes all documents that were shown: the package keeps them in the app's cache. */
export async function forgetDocuments() {
  const { CacheDir } = BlobUtil.fs.dirs;
  const names = await BlobUtil.fs.ls(CacheDir);
  const documents = names.filter((name) => /\.pdf(\.tmp)?$/.test(name));
  await Promise.all(documents.map((name) => BlobUtil.fs.unlink(`${CacheDir}/${name}`)));
}

/** Shows a PDF from a server, and stays empty when it can't be loaded. It is fetched anew each time, and kept nowhere. */
export function PdfView({ address, headers, ...rest }: PdfViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => () => void forgetDocuments().catch(() => {}), []);
  return (
    <Pdf
      source={{ uri: address, headers, cache: false }}
      // Unless told otherwise, the package takes any certificate.
      trustAllCerts={false}
      renderActivityIndicator={() => (hasFailed ? <></> : <Loading />)}
      onError={() => setHasFailed(true)}
      {...rest}
    />
  );
}
