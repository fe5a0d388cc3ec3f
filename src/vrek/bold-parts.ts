/**
 * A text of which every second part stands out in bold: titles and names. The kit reads markup only with a setting that
 * would count for every alert, toast and indicator; so these nodes take the place of the plain text in the finished one.
 */
export function boldParts(parts: readonly string[]): (string | HTMLElement)[] {
  return parts.map((part, index) => {
    if (index % 2 === 0) {
      return part;
    }
    const bold = document.createElement('b');
    bold.textContent = part;
    return bold;
  });
}
