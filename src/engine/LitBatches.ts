import { type Drawn, isSharpened, LitBatcher } from './LitBatcher';
import { type Batch, type BatchableElement, BatcherPipe, ExtensionType, type InstructionSet } from './pixi';

interface PipeInternals {
  readonly _batchersByInstructionSet: Record<number, Record<string, LitBatcher>>;
}

/** Number of sheets in one batch: as many as a fight shows at once. Each one makes every pixel slower. */
const MAX_BATCH_SHEETS = 12;

/** Lets PixiJS draw everything with `LitBatcher`. Textures that are sharpened get batches of their own. */
export class LitBatches extends BatcherPipe {
  static override readonly extension = {
    ...BatcherPipe.extension,
    type: [ExtensionType.WebGLPipes],
  } as never;

  private wasSharpened = false;

  override buildStart(instructions: InstructionSet): void {
    const { _batchersByInstructionSet: batchers } = this as unknown as PipeInternals;
    // Where no batcher exists, PixiJS would create its default one.
    const maxTextures = Math.min(MAX_BATCH_SHEETS, this.renderer.limits.maxBatchableTextures);
    batchers[instructions.uid] ??= { default: new LitBatcher({ maxTextures }) };
    super.buildStart(instructions);
  }

  override addToBatch(element: BatchableElement, instructions: InstructionSet): void {
    const sharpened = isSharpened(element as Drawn);
    if (sharpened !== this.wasSharpened) this.break(instructions);
    this.wasSharpened = sharpened;
    super.addToBatch(element, instructions);
  }

  override execute(batch: Batch): void {
    // Textures may have been enlarged since the batch was built.
    (batch.batcher as LitBatcher).chooseShader(batch.elements as Drawn[]);
    // Only the start of a batch binds its shader.
    batch.action = 'startBatch';
    super.execute(batch);
  }
}
