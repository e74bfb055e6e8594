import type { Downloads } from './types';

export const downloads: Downloads = {
  /** Browsers ask by themselves. */
  askPermission: async () => true,
  async save({ address, fileName }) {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`The file was answered with ${answer.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await answer.blob());
    link.download = fileName;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
};
