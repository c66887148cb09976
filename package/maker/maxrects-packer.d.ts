/** The file that Node can load: the package's main file isn't the module that it claims to be. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
