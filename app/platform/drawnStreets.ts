import leaflet, { type Coords, type GridLayerOptions, type LatLngLiteral } from 'leaflet';

/** A number between 0 and 1 that is always the same for a place. */
function chance(i: number, j: number) {
  const far = Math.sin(i * 12.9898 + j * 78.233) * 43758.5453;
  return far - Math.floor(far);
}

/** How far the town's plan departs from a grid there, in parts of the world. */
function bend(x: number, y: number, turn: number) {
  let sum = 0;
  for (let wave = 6; wave < 18; wave += 1) {
    const length = 2 ** -wave;
    sum += 0.02 * length * Math.sin((2 * Math.PI * (y + x / 2)) / length + wave * turn);
  }
  return sum;
}
type Point = [number, number];
const bent = ([x, y]: Point): Point => [x + bend(x, y, 2.4), y + bend(y, x, 4.1)];
function straight([x, y]: Point) {
  let found: Point = [x, y];
  for (let step = 0; step < 4; step += 1) {
    const [left, top] = bent(found);
    found = [found[0] + x - left, found[1] + y - top];
  }
  return found;
}

const size = 256;
const step = 32;
const sharpness = 2;
const widths = [1.5, 3, 4.5, 6, 8];
const green = '#d3ebcb';
const abroad = '#b9d2dc';
/** Parks are about 500 m long, however near one looks. */
const parkLevel = 16;

/** How often a line of the grid is one of a wider grid too: so much broader is its street. */
const rankOf = (line: number) => {
  let rank = 0;
  while (rank < widths.length - 1 && line % 2 ** (rank + 1) === 0) rank += 1;
  return rank;
};

function drawTown(pen: CanvasRenderingContext2D, { x, y, z }: Coords) {
  // From far away only the roads between towns are to be seen, and then none.
  const narrowest = z > 11 ? 0 : z > 5 ? 2 : widths.length;
  const lines = 2 ** z * (size / step);
  const corners = [0, 1].flatMap((right) =>
    [0, 1].map((down) => straight([(x + right) / 2 ** z, (y + down) / 2 ** z])),
  );
  const ends = (axis: 0 | 1) => {
    const at = corners.map((corner) => corner[axis] * lines);
    return [Math.floor(Math.min(...at)) - 1, Math.ceil(Math.max(...at)) + 1] as const;
  };
  const [[left, right], [top, bottom]] = [ends(0), ends(1)];
  const place = (i: number, j: number): Point => {
    const [east, south] = bent([i / lines, j / lines]);
    return [(east * 2 ** z - x) * size, (south * 2 ** z - y) * size];
  };
  const block = lines / 2 ** parkLevel;
  const isPark = (i: number, j: number) =>
    block >= 1 && chance(Math.floor(i / block), Math.floor(j / block)) < 0.07;

  const streets = widths.map(() => new Path2D());
  const parks = new Path2D();
  for (let i = left; i <= right; i += 1) {
    for (let j = top; j <= bottom; j += 1) {
      const here = place(i, j);
      const [below, beside] = [place(i, j + 1), place(i + 1, j)];
      if (isPark(i, j)) {
        parks.moveTo(...here);
        for (const corner of [beside, place(i + 1, j + 1), below]) parks.lineTo(...corner);
        parks.closePath();
      }
      const pieces: [number, Point, boolean][] = [
        [i, below, isPark(i, j) && isPark(i - 1, j)],
        [j, beside, isPark(i, j) && isPark(i, j - 1)],
      ];
      for (const [line, end, isInPark] of pieces) {
        const rank = rankOf(line);
        // Not every side street goes all the way.
        const isMissing = rank === 0 && chance(i + line, j) < 0.45;
        if (isInPark || isMissing || rank < narrowest) continue;
        streets[rank]?.moveTo(...here);
        streets[rank]?.lineTo(...end);
      }
    }
  }
  pen.lineCap = 'round';
  pen.fillStyle = green;
  pen.strokeStyle = green;
  pen.fill(parks);
  pen.stroke(parks);
  pen.strokeStyle = 'white';
  streets.forEach((street, rank) => {
    pen.lineWidth = widths[rank] ?? 0;
    pen.stroke(street);
  });
}

interface Place {
  position: LatLngLiteral;
}

/** Leaves only the country to draw on: there is land around each of its places. */
function cutOut(pen: CanvasRenderingContext2D, { x, y, z }: Coords, places: Place[]) {
  const radius = 0.16 * 2 ** z; // about 19 km
  const land = new Path2D();
  for (const { position } of places) {
    const point = leaflet.CRS.EPSG3857.latLngToPoint(leaflet.latLng(position), z);
    const [left, top] = [point.x - x * size, point.y - y * size];
    if (Math.max(-left, left - size, -top, top - size) > radius) continue;
    land.moveTo(left, top);
    land.arc(left, top, radius, 0, 2 * Math.PI);
  }
  pen.fillStyle = abroad;
  pen.fillRect(0, 0, size, size);
  pen.clip(land);
  pen.clearRect(0, 0, size, size);
}

type Options = GridLayerOptions & { places: Place[] };

/** Streets of no real town: the map looks like one without asking the network for pictures. */
export const DrawnStreets = leaflet.GridLayer.extend({
  createTile(this: { options: Options }, at: Coords) {
    const tile = document.createElement('canvas');
    tile.width = size * sharpness;
    tile.height = size * sharpness;
    const pen = tile.getContext('2d');
    if (!pen) return tile;
    pen.scale(sharpness, sharpness);
    if (at.z < 8) cutOut(pen, at, this.options.places);
    drawTown(pen, at);
    return tile;
  },
}) as new (
  options: Options,
) => leaflet.GridLayer;
