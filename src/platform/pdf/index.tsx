import { useState } from 'react';
import Pdf from 'react-native-pdf';

import { Loading } from '../web-page/loading';

import type { PdfViewProps } from './types';

/** Shows a PDF that lies on a server, and stays empty when it can't be had. */
export function PdfView({ address, headers, ...rest }: PdfViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <Pdf
      source={{ uri: address, headers, cache: true }}
      // Unless told otherwise, the package takes any certificate.
      trustAllCerts={false}
      renderActivityIndicator={() => (hasFailed ? <></> : <Loading />)}
      onError={() => setHasFailed(true)}
      {...rest}
    />
  );
}
