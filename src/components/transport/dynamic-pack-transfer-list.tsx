import { Text } from '@/components/text';
import { isSameId } from '@/core/helpers/ids';
import type { Journey, PackageTransfer } from '@/core/records/package-transport';

import { TransferCard } from './transfer-card';
import { TransportBox } from './transport-box';
import { type Direction } from './transport-texts';

interface DynamicPackTransferListProps {
  journey: Journey;
  availableTransfers?: PackageTransfer[];
  packageTransfer?: { id: string | number } | null;
  onSelect: (transfer: PackageTransfer) => void;
  type: Direction;
  /** Start and end of the transfer, as the header names them. */
  departure: string;
  arrivel: string;
  /** Shows only the chosen transfer. */
  forConfirm?: boolean;
}

/** Transfers of a package in one direction. The caller holds the choice. */
export function DynamicPackTransferList({
  journey,
  availableTransfers = [],
  packageTransfer,
  onSelect,
  type,
  departure,
  arrivel,
  forConfirm = false,
}: DynamicPackTransferListProps) {
  const testID = `package-${type}-transfer`;
  return (
    <TransportBox
      testID={`${testID}-list`}
      stay={journey.stay}
      direction={type}
      noun="Transfer"
      foldedCount={2}
      options={availableTransfers}
      onSelect={onSelect}
      aside={<Text look="caption">{`${departure} → ${arrivel}`}</Text>}
      renderOption={(transfer, index, select) =>
        // Without a type a transfer can't be told from the others, and is left out. Indexes stay the same.
        transfer.type && (
          <TransferCard
            key={index}
            testID={`${testID}-${index}`}
            transfer={transfer}
            direction={type}
            isSelected={isSameId(transfer.id, packageTransfer?.id)}
            forConfirm={forConfirm}
            onSelect={select}
          />
        )
      }
    />
  );
}
