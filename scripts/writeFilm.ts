/**
 * All pictures of a film are shown for the same time. Only the first one is whole: the others hold what has changed.
 */
interface Film {
  width: number;
  height: number;
  /** Pictures a second. */
  rate: number;
  /** The settings that a decoder needs. */
  setup: Buffer;
  pictures: readonly Buffer[];
}

/** An MP4 file whose table of contents comes first, so that players begin before they have all of it. */
export function writeFilm(film: Film) {
  const start = box('ftyp', text('isom'), int(512), text('isomiso2avc1mp41'));
  const { length } = writeContents(film, 0);
  return Buffer.concat([
    start,
    writeContents(film, start.length + length + 8),
    box('mdat', ...film.pictures),
  ]);
}

function writeContents({ width, height, rate, setup, pictures }: Film, offset: number) {
  const length = pictures.length;
  const format = box(
    'avc1',
    short(0, 0, 0, 1),
    zeros(16),
    short(width, height),
    int(72 << 16, 72 << 16, 0),
    short(1),
    zeros(32),
    short(24, 0xffff),
    box('avcC', setup),
  );
  const table = box(
    'stbl',
    box('stsd', int(0, 1), format),
    box('stts', int(0, 1, length, 1)),
    box('stss', int(0, 1, 1)),
    box('stsc', int(0, 1, 1, length, 1)),
    box('stsz', int(0, 0, length, ...pictures.map((picture) => picture.length))),
    box('stco', int(0, 1, offset)),
  );
  const media = box(
    'mdia',
    box('mdhd', int(0, 0, 0, rate, length), short(unknownLanguage, 0)),
    box('hdlr', int(0, 0), text('vide'), zeros(13)),
    box('minf', box('vmhd', int(1, 0, 0)), box('dinf', box('dref', int(0, 1), box('url ', int(1)))), table),
  );
  const track = box('tkhd', int(3, 0, 0, 1, 0, length, 0, 0, 0, 0), unturned, int(width << 16, height << 16));
  return box(
    'moov',
    box('mvhd', int(0, 0, 0, rate, length, 1 << 16), short(1 << 8), zeros(10), unturned, zeros(24), int(2)),
    box('trak', track, media),
  );
}

const unknownLanguage = 0x55c4;

const text = (value: string) => Buffer.from(value, 'latin1');
const zeros = (count: number) => Buffer.alloc(count);

function int(...values: number[]) {
  const bytes = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => {
    bytes.writeUInt32BE(value, index * 4);
  });
  return bytes;
}

function short(...values: number[]) {
  const bytes = Buffer.alloc(values.length * 2);
  values.forEach((value, index) => {
    bytes.writeUInt16BE(value, index * 2);
  });
  return bytes;
}

function box(type: string, ...parts: Buffer[]): Buffer {
  const content = Buffer.concat(parts);
  return Buffer.concat([int(content.length + 8), text(type), content]);
}

/** The picture is neither turned nor stretched. */
const unturned = int(1 << 16, 0, 0, 0, 1 << 16, 0, 0, 0, 1 << 30);
