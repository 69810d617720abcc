import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The files of a picker: what the owner gave last, with what was added and removed since. An upload
 * may end long after its pick, so a change always starts from the list as it is then, and is told to
 * the owner as it is then.
 */
export function useFiles<File>(given: File[] | undefined, onChange?: (files: File[]) => void) {
  const [files, setFiles] = useState(given ?? []);
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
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
