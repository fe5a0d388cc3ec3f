/** Hands data to the platform as a download. */
export function saveFile(data: BlobPart | null | undefined, filename?: string, mimetype?: string): void {
  if (!data) {
    return;
  }
  // A File is wrapped like raw data and so takes `mimetype`; a plain blob keeps its own type.
  const isPlainBlob = data instanceof Blob && !(data instanceof File);
  const blob = isPlainBlob ? data : new Blob([data], { type: mimetype || 'application/octet-stream' });
  const link = document.createElement('a');
  link.type = mimetype ?? '';
  link.download = filename || 'untitled';
  link.href = URL.createObjectURL(blob);
  link.click();
  // Waits for a later task, so that the click still finds the URL.
  setTimeout(() => URL.revokeObjectURL(link.href));
}
