/** A PDF with one page that shows its title, for the demo company's files. */
export function pdf(title: string) {
  // Parentheses delimit a PDF string and a backslash escapes, so "Plan (A)" becomes "Plan \(A\)".
  const words = title.replace(/[()\\]/g, '\\$&');
  const page = `BT /F1 26 Tf 72 700 Td (${words}) Tj /F1 13 Tf 0 -36 Td (Juniper Lane Studio) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  const starts: number[] = [];
  let text = '%PDF-1.4\n';
  objects.forEach((object, index) => {
    // The offset is noted before the object is appended. The first is 9, the length of the header
    // line.
    starts.push(text.length);
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  // Each row must be exactly 20 bytes long, because readers find entries by position.
  const rows = starts.map(start => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  return `${text}xref\n0 6\n0000000000 65535 f \n${rows}trailer\n<< /Size 6 /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF`;
}
