/*
 * Creates PDFs from a tiny handmade JPEG and reads them back as binary text. One character stands
 * for one byte there, so string positions equal the byte positions in the PDF's table.
 */
import {expect, test} from 'vitest';
import {onePagePdf} from './onePagePdf';

/** The start of a JPEG, a comment, and a frame header for 40 by 20 points. */
const JPEG = '\xff\xd8\xff\xfe\x00\x04ab\xff\xc0\x00\x0b\x08\x00\x14\x00\x28\x01\x01\x11\x00\xff\xd9';

test('creates a PDF with the image, whose table has the right positions of all parts', () => {
  const pdf = atob(onePagePdf(btoa(JPEG)));
  // The page is 595 wide, and 595 * 20 / 40 = 297.5 is rounded to 298.
  expect(pdf).toContain('/MediaBox [0 0 595 298]');
  expect(pdf).toContain(
    `/Width 40 /Height 20 /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${JPEG.length} >>\nstream\n${JPEG}\n`,
  );

  const table = Number(/startxref\n(\d+)/.exec(pdf)?.[1]);
  expect(pdf.slice(table, table + 4)).toBe('xref');
  // The entry of object 0 ends in `f`, so the pattern passes over it.
  const places = [...pdf.slice(table).matchAll(/^(\d{10}) 00000 n $/gm)].map(([, place]) => Number(place));
  expect(places.map(place => pdf.slice(place, place + 7))).toEqual([1, 2, 3, 4, 5].map(number => `${number} 0 obj`));
});

test('fails if the file is not an image', () => {
  // The letters "th" are read as a segment length of 29800, which leads past the end without a
  // frame header.
  expect(() => onePagePdf(btoa('\xff\xd8nothing'))).toThrow('not a JPEG');
});
