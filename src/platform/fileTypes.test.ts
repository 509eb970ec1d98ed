import { fileExtension, isWebPage } from './fileTypes';

test.each([
  ['https://host/a.b/Film.MP4?x=1.2#top.html', 'mp4'],
  ['https://host.org', ''],
  ['https://host.org/folder.v2/film', ''],
  ['/temporary/tree.pdf', 'pdf'],
  ['file:///data/my.tree.docx', 'docx'],
  ['https://host/.pdf', ''],
  ['https://host/film.mp4;x', ''],
])('%s ends in "%s"', (address, extension) => expect(fileExtension(address)).toBe(extension));

test.each([
  ['\ufeff\n<!DOCTYPE html><title>Hotel', true],
  ['<html lang="en">', true],
  ['<!-- sign in --><script>', true],
  ['%PDF-1.4 <html>', false],
  ['\u0000\u0000\u0000 ftypisom', false],
  ['<svg xmlns', false],
])('%j is a web page: %s', (start, isPage) => expect(isWebPage(Buffer.from(start))).toBe(isPage));
