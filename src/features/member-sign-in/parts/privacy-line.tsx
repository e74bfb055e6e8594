/*
 * Renders one fixed sentence whose link hands the notice's title and address to the caller's
 * `openPage`, so the screen that shows this line must also show the page itself.
 */
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { pageAddress, type LegalDocument } from '@/core/helpers/legal-pages';

/**
 * Built once when the module loads, so renders share the same object.
 */
const privacyPage = { title: 'Kişisel Verilerin Korunması', uri: pageAddress('kisisel-verilerin-korunmasi') };

/** Privacy notice next to fields for an e-mail address or a phone number. */
export function PrivacyLine({ openPage, testID }: { openPage: (page: LegalDocument) => void; testID: string }) {
  return (
    <LegalText>
      {'Kişisel Verileriniz, 6698 sayılı yasa ve Aydınlatma metni kapsamında işlenmektedir. '}
      <LegalLink testID={testID} page={privacyPage} onPress={openPage}>
        Aydınlatma Metni
      </LegalLink>
      {"'ne ulaşabilirsiniz."}
    </LegalText>
  );
}
