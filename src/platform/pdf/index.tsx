import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './types';

/** Shows a PDF that lies on a server, and stays empty when it can't be had. */
export const PdfView = ({ address, headers, ...rest }: PdfViewProps) => (
  // Unless told otherwise, the package takes any certificate.
  <Pdf source={{ uri: address, headers, cache: true }} trustAllCerts={false} {...rest} />
);
