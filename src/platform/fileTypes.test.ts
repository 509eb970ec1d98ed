/*
 * Pins down which endings, first bytes and written-out addresses the helpers give.
 */
import { fileExtension, isWebPage, writtenOut } from './fileTypes';

// Only a dot in the last piece of the path counts, and only with a name before it.
test.each([
  ['https://host/a.b/Film.MP4?x=1.2#top.html', 'mp4'],
  ['https://host.org', ''],
  ['https://host.org/folder.v2/film', ''],
  ['/temporary/tree.pdf', 'pdf'],
  ['file:///data/my.tree.docx', 'docx'],
  ['https://host/.pdf', ''],
  ['https://host/film.mp4;x', ''],
])('%s ends in "%s"', (address, extension) => expect(fileExtension(address)).toBe(extension));

// The mark before the doctype arrives as three bytes, none of them a word character, so `\W*`
// passes over them.
test.each([
  ['\ufeff\n<!DOCTYPE html><title>Hotel', true],
  ['<html lang="en">', true],
  ['<!-- sign in --><script>', true],
  ['%PDF-1.4 <html>', false],
  ['\u0000\u0000\u0000 ftypisom', false],
  ['<svg xmlns', false],
])('%j is a web page: %s', (start, isPage) => expect(isWebPage(Buffer.from(start))).toBe(isPage));

// "%20" becomes "%2520" and then "%20" again; the lone "%" stays "%25", as no two hex digits
// follow.
test.each([
  [
    'https://host/my tree [1] {a}.pdf?x=1&y=%E9%9D%92#2',
    'https://host/my%20tree%20%5B1%5D%20%7Ba%7D.pdf?x=1&y=%E9%9D%92#2',
  ],
  ['https://host/100%.pdf', 'https://host/100%25.pdf'],
  ['https://host/100%25%20done.pdf', 'https://host/100%25%20done.pdf'],
])('%s is written out as %s', (address, expected) => expect(writtenOut(address)).toBe(expected));
