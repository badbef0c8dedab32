/** SVG that is too long for one line of code. Removes line breaks and indents; before an attribute a space stays. */
export const oneLine = (parts: TemplateStringsArray, ...values: (string | number)[]): string =>
  parts.map((part, i) => part.replace(/\n\s*(?=[\w-]+=")/g, ' ').replace(/\n\s*/g, '') + (values[i] ?? '')).join('')
