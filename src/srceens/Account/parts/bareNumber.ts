/**
 * The eleven digits of a number that a phone has filled in, or that was copied from a contact: "+86 138 0000 0001",
 * often between marks that nobody sees. Any other text stays as it was typed.
 */
export function bareNumber(text: string, areaCode: string): string {
  const bare = text.replace(/[\s\u202A-\u202E-]/g, '');
  const number = bare.startsWith(`+${areaCode}`) ? bare.slice(areaCode.length + 1) : bare;
  return /^\d{11}$/.test(number) ? number : text;
}
