import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultShader,
  generateTextureBatchBitGl,
  roundPixelsBitGl,
} from './pixi';

/** Returns GLSL that runs `act` with the sheet that holds the texture. */
const inSheet = (textures: number, act: (sheet: string) => string): string =>
  Array.from({ length: textures }, (_, i) => {
    const condition = i < textures - 1 ? `if (vTextureId < ${i}.5) ` : '';
    return `${condition}{ ${act(`uTextures[${i}]`)} }`;
  }).join(' else ');

/**
 * Sharpens the edges of enlarged textures, which are blurred and look like stairs. Of five samples, half a pixel of the
 * sheet apart, it takes the darkest, the brightest and the mean, and moves the mean towards one of the two. So edges
 * get smooth and steep, without new colours or halos. `aSharpen` holds half a pixel of the sheet (x, y) and
 * how far the texture is enlarged (z). With 0 it is not sharpened.
 */
const edgeBit = (textures: number) => ({
  name: 'edge-bit',
  vertex: {
    header: `
      in vec3 aSharpen;
      out vec3 vSharpen;`,
    main: `
      vSharpen = aSharpen;`,
  },
  fragment: {
    header: `
      in vec3 vSharpen;
      float brightness(vec4 tone) {
        return dot(tone.rgb, vec3(0.3, 0.6, 0.1));
      }
      void addToRange(vec4 tone, inout vec4 dark, inout vec4 bright) {
        if (brightness(tone) < brightness(dark)) dark.rgb = tone.rgb;
        if (brightness(tone) > brightness(bright)) bright.rgb = tone.rgb;
        dark.a = min(dark.a, tone.a);
        bright.a = max(bright.a, tone.a);
      }`,
    main: `
      if (vSharpen.z > 0.0) {
        vec4 a, b, c, d;
        vec2 diagonal = vec2(vSharpen.x, -vSharpen.y);
        ${inSheet(
          textures,
          (sheet) => `
          a = texture(${sheet}, vUV - vSharpen.xy);
          b = texture(${sheet}, vUV + vSharpen.xy);
          c = texture(${sheet}, vUV - diagonal);
          d = texture(${sheet}, vUV + diagonal);`,
        )}
        vec4 own = outColor;
        vec4 dark = own;
        vec4 bright = own;
        addToRange(a, dark, bright);
        addToRange(b, dark, bright);
        addToRange(c, dark, bright);
        addToRange(d, dark, bright);
        vec4 mean = own * 0.5 + (a + b + c + d) * 0.125;
        vec2 darkest = vec2(brightness(dark), dark.a);
        vec2 range = max(vec2(brightness(bright), bright.a) - darkest, 0.001);
        vec2 share = (vec2(brightness(mean), mean.a) - darkest) / range;
        vec2 more = clamp((share - 0.5) * (vSharpen.z * 1.3 + 1.3) + 0.5, 0.0, 1.0) - share;
        outColor = mix(own, mean + (bright - dark) * more.xxxy, min(vSharpen.z * 4.0, 1.0));
      }`,
  },
});

/**
 * Lights the edges of bodies. A pixel belongs to a lit edge if the texture ends a few pixels in front of it and above,
 * where the light comes from. Neighbouring textures of the sheet don't count, and dark ink stays dark to keep the
 * outlines. Bodies without an edge light get its colour everywhere, as haze.
 *
 * The attributes come from `BodyLight`. `aShade`: what the tint removes from each colour, and the strength of the edge
 * light. `aEdge`: the colour of that light. `aSheet`: the size of a stage pixel in the sheet, and the right and top
 * border of the texture there.
 */
const lightBit = (textures: number) => ({
  name: 'light-bit',
  vertex: {
    header: `
      in vec4 aShade;
      in vec4 aEdge;
      in vec4 aSheet;
      out vec4 vShade;
      out vec3 vEdge;
      out vec4 vAhead;
      out vec2 vBorder;`,
    main: `
      vShade = aShade;
      vEdge = aEdge.rgb;
      vAhead = aUV.xyxy + aSheet.xyxy / 16.0 * vec4(1.7, -2.2, 2.7, -3.4);
      vBorder = aSheet.zw;`,
  },
  fragment: {
    header: `
      in vec4 vShade;
      in vec3 vEdge;
      in vec4 vAhead;
      in vec2 vBorder;
      float alphaAt(vec2 place) {
        float alpha;
        ${inSheet(textures, (sheet) => `alpha = texture(${sheet}, place).a;`)}
        return alpha;
      }
      float covers(vec2 place) {
        // Mipmaps need the sample in every pixel, also where it doesn't count.
        float alpha = alphaAt(place);
        return place.x > vBorder.x || place.y < vBorder.y ? 0.0 : alpha;
      }`,
    main: `
      vec3 lit = outColor.rgb * (1.0 - vShade.rgb);
      if (vShade.a > 0.0) {
        float covered = covers(vAhead.xy) + covers(vAhead.zw);
        float painted = smoothstep(0.12, 0.36, max(outColor.r, max(outColor.g, outColor.b)));
        lit += vEdge * (1.0 - covered * 0.5) * painted * vShade.a * (outColor.a - lit);
      } else {
        lit += vEdge * outColor.a;
      }
      outColor.rgb = lit;`,
  },
});

/**
 * The shader for everything that is drawn. It lights bodies, and sharpens enlarged textures if it `sharpens`. That is
 * slow even for textures that are not enlarged, so these are drawn with a shader that doesn't.
 */
export class LitShader extends DefaultShader {
  constructor(maxTextures: number, sharpens: boolean) {
    super(maxTextures);
    this.glProgram = compileHighShaderGlProgram({
      name: 'lit-batch',
      bits: [
        colorBitGl,
        generateTextureBatchBitGl(maxTextures),
        ...(sharpens ? [edgeBit(maxTextures)] : []),
        lightBit(maxTextures),
        roundPixelsBitGl,
      ],
    });
  }
}
