/** Long markup, told in several lines: their breaks and indents are left out, but for a space before an attribute. */
export const oneLine = (parts: TemplateStringsArray, ...values: (string | number)[]): string =>
  parts.map((part, i) => part.replace(/\n\s*(?=[\w-]+=")/g, ' ').replace(/\n\s*/g, '') + (values[i] ?? '')).join('')
