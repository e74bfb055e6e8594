import { useState } from 'react';

import { WebViewModal } from '@/components/dialogs/web-view-modal';
import type { LegalDocument } from '@/core/helpers/legal-pages';

/** A window of the screen's own for the legal pages it links to. Draw `pageWindow` anywhere in the screen. */
export function useLegalPage(closeTestID?: string) {
  const [page, setPage] = useState<LegalDocument>();
  return {
    openPage: setPage,
    pageWindow: page && (
      <WebViewModal
        visible
        title={page.title}
        url={page.uri}
        closeModal={() => setPage(undefined)}
        closeTestID={closeTestID}
      />
    ),
  };
}
