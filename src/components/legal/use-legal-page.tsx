import { useState } from 'react';

import { WebViewModal } from '@/components/dialogs/web-view-modal';
import type { LegalDocument } from '@/core/helpers/legal-pages';

interface LegalPageOptions {
  onClose?: () => void;
  closeTestID?: string;
}

/** Window for the legal pages that a screen links to. Draw `pageWindow` anywhere in the screen. */
export function useLegalPage({ onClose, closeTestID }: LegalPageOptions = {}) {
  const [page, setPage] = useState<LegalDocument>();
  function close() {
    setPage(undefined);
    onClose?.();
  }
  return {
    openPage: setPage,
    pageWindow: page && (
      <WebViewModal visible title={page.title} url={page.uri} closeModal={close} closeTestID={closeTestID} />
    ),
  };
}
