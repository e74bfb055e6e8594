/*
 * Shows titled values as read-only fields, the last one without its bottom line.
 */
import type { DataLine } from '../logic/data-lines';

import { CustomTextInputBorderless } from './borderless';

export function DataLines({ lines, testID }: { lines: DataLine[]; testID: string }) {
  // The title is the key, so two lines of one list must not share it.
  return lines.map(({ isLong, ...line }, index) => (
    <CustomTextInputBorderless
      key={line.title}
      {...line}
      testID={`${testID}-${index}`}
      editable={false}
      multiline={isLong}
      numberOfLines={isLong ? 2 : 1}
      fullBorderless={index === lines.length - 1}
    />
  ));
}
