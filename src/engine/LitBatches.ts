import { LitBatcher } from './LitBatcher';
import { type Batcher, BatcherPipe, ExtensionType, type InstructionSet } from './pixi';

interface Inside {
  readonly _batchersByInstructionSet: Record<number, Record<string, Batcher>>;
}

/** Number of sheets in one batch: as many as a fight shows at once. Each one makes every pixel slower. */
const MAX_BATCH_SHEETS = 12;

/** Lets PixiJS draw everything with `LitBatcher`. */
export class LitBatches extends BatcherPipe {
  static override readonly extension = {
    ...BatcherPipe.extension,
    type: [ExtensionType.WebGLPipes],
  } as never;

  override buildStart(instructions: InstructionSet): void {
    const { _batchersByInstructionSet: batchers } = this as unknown as Inside;
    // Where no batcher exists, PixiJS would create its default one.
    const maxTextures = Math.min(MAX_BATCH_SHEETS, this.renderer.limits.maxBatchableTextures);
    batchers[instructions.uid] ??= { default: new LitBatcher({ maxTextures }) };
    super.buildStart(instructions);
  }
}
