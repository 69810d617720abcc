import { isEqual } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The files of a picker: what the owner gave last, with what was added and removed since. Picking takes its time,
 * so a change always starts from the latest list, and calls the latest `onChange`.
 */
export function useFiles<File>(given: File[] | undefined, onChange?: (files: File[]) => void) {
  const [files, setFiles] = useState(given ?? []);
  const [lastGiven, setLastGiven] = useState(given);
  // An owner may make its list anew at each drawing.
  if (!isEqual(given, lastGiven)) {
    setLastGiven(given);
    setFiles(given ?? []);
  }

  const latest = useRef({ files, onChange });
  useLayoutEffect(() => {
    latest.current = { files, onChange };
  });

  const change = (edit: (files: File[]) => File[]) => {
    const changed = edit(latest.current.files);
    latest.current.files = changed;
    setFiles(changed);
    latest.current.onChange?.(changed);
  };
  return [files, change] as const;
}
