/** Resource groups that lie in the game's own package, with the folders that hold them. */
const FOLDERS: readonly (readonly [prefix: string, folder: string])[] = [
  ['RES', 'resource/assets/'],
  ['ui', 'resource/assets/subPackage/main/ui/'],
  ['hero_seles', 'resource/assets/subPackage/main/hero_seles/'],
  ['map_', 'resource/assets/subPackage/main/maps/'],
  ['assist_', 'resource/assets/subPackage/main/assists/'],
  ['hero_', 'resource/assets/subPackage/main/heros/'],
];

/** The folder of a group, ending in a slash; empty when the package does not hold it. */
export function mainPackageFolder(group: string): string {
  for (const [prefix, folder] of FOLDERS) {
    if (prefix === group) return folder;
    if (prefix.endsWith('_') && group.startsWith(prefix)) return `${folder}${group}/`;
  }
  return '';
}
