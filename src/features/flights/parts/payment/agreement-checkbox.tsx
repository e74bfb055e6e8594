import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink } from '@/components/legal/legal-text';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { pageAddress } from '@/core/helpers/legal-pages';

const page = { title: 'KVKK Aydınlatma Metni', uri: pageAddress('kisisel-verilerin-korunmasi') };

interface AgreementCheckboxProps {
  isChecked: boolean;
  onValueChange: (isChecked: boolean) => void;
  testID: string;
}

export function AgreementCheckbox({ testID, ...box }: AgreementCheckboxProps) {
  const { openPage, pageWindow } = useLegalPage();
  return (
    <>
      <ConsentBox testID={testID} {...box}>
        <LegalLink testID={`${testID}-link`} page={page} onPress={openPage}>
          Kişisel Verilerin Korunması ve Gizlilik Politikası
        </LegalLink>
        {"'nı okudum, kabul ediyorum."}
      </ConsentBox>
      {pageWindow}
    </>
  );
}
