/** The area code and the number: "11" and "98765-4321" from "(11) 98765-4321". */
export function splitPhone(phone: string): { ddd: string; number: string } {
  const digits = phone.replace(/\D/g, '');
  const [, ddd = digits, start, end] = /^(\d{2})(\d{4,5})(\d{4})$/.exec(digits) ?? [];
  return { ddd, number: start ? `${start}-${end}` : digits };
}
