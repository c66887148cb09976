import { makeResources, type Wish } from '../package/maker/make';

/** Makes the outdated parts of the resource package and shows the progress. Returns the faults. */
export async function makePackage(wish: Wish = { only: [], complete: true }): Promise<string[]> {
  const line = (text: string) => process.stdout.write(process.stdout.isTTY ? `\r\x1b[K${text}` : '');
  const onProgress = (done: number, total: number, name: string) =>
    line(`Making resources: ${done} of ${total}, ${name}`);
  const faults = await makeResources({ onProgress, ...wish });
  line('');
  return faults;
}
