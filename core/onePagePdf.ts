const FRAME_HEADERS = /[\xc0-\xc3\xc5-\xc7\xc9-\xcb\xcd-\xcf]/;

/** Reads the size of a JPEG from its frame header, which comes after segments of other types. */
function sizeOf(jpeg: string) {
  const number = (at: number) => jpeg.charCodeAt(at) * 256 + jpeg.charCodeAt(at + 1);
  for (let at = 2; at < jpeg.length; at += 2 + number(at + 2)) {
    if (FRAME_HEADERS.test(jpeg[at + 1])) return {height: number(at + 5), width: number(at + 7)};
  }
  throw new Error('The image is not a JPEG');
}

/** The width of an A4 page, in points. */
const PAGE_WIDTH = 595;

/** Creates a PDF with one page that shows the JPEG. Both are in Base64. */
export function onePagePdf(base64: string) {
  const jpeg = atob(base64);
  const {width, height} = sizeOf(jpeg);
  const pageHeight = Math.round((PAGE_WIDTH * height) / width);
  const drawing = `q ${PAGE_WIDTH} 0 0 ${pageHeight} 0 0 cm /Picture Do Q`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE_WIDTH} ${pageHeight}] /Contents 4 0 R /Resources << /XObject << /Picture 5 0 R >> >> >>`,
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${jpeg.length} >>\nstream\n${jpeg}\nendstream`,
  ];

  let pdf = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${pdf.length}\n%%EOF\n`;
  return btoa(pdf + table + end);
}
