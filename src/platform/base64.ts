export const base64Of = (content: Blob): Promise<string> =>
  new Promise((done, fail) => {
    const reader = new FileReader();
    reader.onload = () => done(String(reader.result).replace(/^.*?,/, ''));
    reader.onerror = () => fail(reader.error);
    reader.readAsDataURL(content);
  });
