import { mp3Lead } from './mp3Lead';

/** One play of a sound. */
export interface SoundChannel {
  stop(): void;
  /** From 0 (silent) to 1. */
  volume?: number;
  /** Current position in seconds. */
  readonly position?: number;
}

/** A loaded sound. It can play several times at once; each play has a channel of its own. */
export interface Sound {
  /** Plays from `start`, in seconds. With 0 `loops` it repeats without end. */
  play(start?: number, loops?: number): SoundChannel;
}

const SILENT_CHANNEL: SoundChannel = { stop() {} };
export const SILENCE: Sound = { play: () => SILENT_CHANNEL };

/** Plays sounds in the browser. It is silent until the first touch; then the music requested last begins. */
export class Sounds {
  private static context: AudioContext | null = null;
  private static mixer: AudioNode | null = null;
  /** Music that begins at the first touch. */
  private static waiting: Track | null = null;
  /** The sound of the first touch itself, which has to wait until the browser has opened its sound output. */
  private static click: Track | null = null;

  static async decode(data: ArrayBuffer, seconds?: number): Promise<Sound> {
    const context = Sounds.open();
    if (!context) return SILENCE;
    // Decoding empties the buffer, so `mp3Lead` gets a copy.
    const file = data.slice(0);
    const buffer = await context.decodeAudioData(data);
    const lead = mp3Lead(file, buffer.duration);
    Sounds.mixer ??= mixerOf(context);
    return new WebSound(Sounds.mixer, buffer, lead, seconds ?? buffer.duration - lead);
  }

  /** Opens the sound output. Browsers allow this only while they handle a touch or a key. */
  static unlock(): void {
    const context = Sounds.open();
    if (!context || context.state === 'running') return;
    Sounds.click = null;
    void context.resume();
  }

  static pauseAll(): void {
    void Sounds.context?.suspend();
  }

  static resumeAll(): void {
    void Sounds.context?.resume();
  }

  /**
   * Begins a track, or keeps it until the sound output is open. Only the latest endless track and the latest other one
   * are kept.
   */
  static start(track: Track): SoundChannel {
    if (Sounds.context?.state === 'running') track.begin();
    else if (track.endless) Sounds.waiting = track;
    else Sounds.click = track;
    return track;
  }

  static forget(track: Track): void {
    if (Sounds.waiting === track) Sounds.waiting = null;
    if (Sounds.click === track) Sounds.click = null;
  }

  private static open(): AudioContext | null {
    if (!Sounds.context && typeof AudioContext !== 'undefined') {
      const context = new AudioContext({ latencyHint: 'interactive' });
      context.addEventListener('statechange', () => {
        if (context.state !== 'running') return;
        Sounds.waiting?.begin();
        Sounds.click?.begin();
        Sounds.waiting = Sounds.click = null;
      });
      Sounds.context = context;
    }
    return Sounds.context;
  }
}

/** Lowers loud moments, because several hits at once would distort the sound. */
function mixerOf(context: AudioContext): AudioNode {
  const mixer = new DynamicsCompressorNode(context, {
    threshold: -8,
    knee: 4,
    ratio: 20,
    attack: 0.001,
    release: 0.15,
  });
  mixer.connect(context.destination);
  return mixer;
}

/** A sound that is repeated within `seconds` changes its pitch, so that fast hits don't all sound the same. */
const FAST_REPEAT = { seconds: 0.4, pitches: [1, 0.955, 1.04, 0.98, 1.025] } as const;

class WebSound implements Sound {
  private played = Number.NEGATIVE_INFINITY;
  private again = 0;

  constructor(
    private readonly mixer: AudioNode,
    private readonly buffer: AudioBuffer,
    /**
     * Seconds of silence that the file format adds before the sound. They are skipped, or hits would be heard too late.
     */
    private readonly lead: number,
    /** Exact length in seconds. Loops end there, because the file format adds silence behind it. */
    private readonly seconds: number,
  ) {}

  play(start = 0, loops = 1): SoundChannel {
    const now = this.mixer.context.currentTime;
    this.again = loops === 1 && now - this.played < FAST_REPEAT.seconds ? this.again + 1 : 0;
    this.played = now;
    const pitch = FAST_REPEAT.pitches[this.again % FAST_REPEAT.pitches.length];
    return Sounds.start(new Track(this.mixer, this.buffer, this.lead, this.seconds, start, loops, pitch));
  }
}

class Track implements SoundChannel {
  private source: AudioBufferSourceNode | null = null;
  /** Created when the volume is first set. */
  private loudness: GainNode | null = null;
  private begun = 0;

  constructor(
    private readonly mixer: AudioNode,
    private readonly buffer: AudioBuffer,
    private readonly lead: number,
    private readonly seconds: number,
    private readonly from: number,
    private readonly loops: number,
    private readonly pitch: number,
  ) {}

  get endless(): boolean {
    return this.loops === 0;
  }

  begin(): void {
    const { context } = this.mixer;
    const source = context.createBufferSource();
    source.buffer = this.buffer;
    source.playbackRate.value = this.pitch;
    source.loop = this.loops !== 1;
    source.loopStart = this.lead;
    source.loopEnd = this.lead + this.seconds;
    source.connect(this.loudness ?? this.mixer);
    source.start(0, this.lead + this.from);
    this.begun = context.currentTime;
    if (this.loops > 1) source.stop(context.currentTime + this.loops * this.seconds - this.from);
    this.source = source;
  }

  get volume(): number {
    return this.loudness?.gain.value ?? 1;
  }
  set volume(value: number) {
    if (!this.loudness) {
      this.loudness = this.mixer.context.createGain();
      this.loudness.connect(this.mixer);
      this.source?.disconnect();
      this.source?.connect(this.loudness);
    }
    this.loudness.gain.value = value;
  }

  get position(): number {
    const heard = this.source ? this.mixer.context.currentTime - this.begun : 0;
    return (this.from + heard) % this.seconds;
  }

  stop(): void {
    Sounds.forget(this);
    this.source?.stop();
    this.source = null;
  }
}
