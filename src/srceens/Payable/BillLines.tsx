import { useDeferredValue, useRef, type ReactNode } from 'react';

import type { PayableBillLine } from '@/services/financecenter/payableBill';

import { BillLine } from './BillLine';
import { StyleDetails, type StyleDetailsHandle } from './StyleDetails';

type Props = {
  lines: PayableBillLine[];
  /** Draws what stands below a line. */
  below?: (index: number) => ReactNode;
};

/** What bills consist of, style by style. */
export function BillLines({ lines, below }: Props) {
  const details = useRef<StyleDetailsHandle>(null);
  const showDetails = (line: PayableBillLine) => details.current?.show(line);
  // The first ones can be read at once, and the others follow.
  const limit = Math.max(4, useDeferredValue(lines.length, 0));
  return (
    <>
      {lines.slice(0, limit).map((line, index) => (
        <BillLine key={line.id} line={line} isFirst={index === 0} onDetails={showDetails}>
          {below?.(index)}
        </BillLine>
      ))}
      <StyleDetails ref={details} />
    </>
  );
}
