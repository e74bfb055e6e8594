import { useEffect, useEffectEvent, useRef } from 'react';

import { CloseButton } from '@/components/close-button';
import { Screen } from '@/components/screen';
import { WebPage } from '@/platform/web-page';
import type { WebPageHandle } from '@/platform/web-page/types';

import { useCloseScreen } from './use-close-screen';

interface BankPageProps<Result> {
  address: string;
  /** The address holds the card. */
  isPrivate?: boolean;
  /** Reads the bank's result from an address; undefined for addresses on the way to it. */
  read: (address: string) => Result | undefined;
  /** Called once, when the page has gone; without a result if the traveller left before there was one. */
  onLeft: (result?: Result) => void;
}

/** The page on which a bank asks whether a payment is wanted. It ends at the first address that holds the answer. */
export function BankPage<Result>({ address, isPrivate, read, onLeft }: BankPageProps<Result>) {
  const { close, closeByPress } = useCloseScreen();
  const page = useRef<WebPageHandle>(null);
  const result = useRef<Result>(undefined);

  function follow(newAddress: string) {
    if (result.current !== undefined) return;
    result.current = read(newAddress);
    if (result.current === undefined) return;
    page.current?.stop();
    close();
  }

  // However the page is left: by its result, the cross or the phone's back key.
  const leave = useEffectEvent(() => onLeft(result.current));
  useEffect(() => () => leave(), []);

  return (
    <Screen scrolls={false} header={<CloseButton onPress={() => closeByPress()} />}>
      <WebPage ref={page} testID="bank-page" address={address} isPrivate={isPrivate} loadsOnce onNavigate={follow} />
    </Screen>
  );
}
