import type { Map } from 'leaflet';
import { BORDERS, LANDS, RIVERS, TOWNS, type Line } from './geography.web';

const GROUND_COLORS = {
  sea: '#c5dfea',
  land: '#f3f1ea',
  builtUp: '#e7e2d8',
  border: '#c9c0b6',
  grid: '#061f180d',
  name: '#545d5b',
};
const GRID_STEPS = [0.001, 0.002, 0.005, 0.01, 0.02, 0.05, 0.1, 0.2, 0.5, 1, 2, 5, 10, 20, 45];
const GRID_PIXELS = 56;
const KM_PER_DEGREE = 111;

type Pen = CanvasRenderingContext2D;

/** Draws a rough western Europe under the map, at each of its moves. Tiles would come from a server outside. */
export function paintGround(map: Map) {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position: absolute; inset: 0; width: 100%; height: 100%';
  canvas.ariaHidden = 'true';
  map.getContainer().prepend(canvas);

  map.on('move resize', () => {
    const { x: width, y: height } = map.getSize();
    Object.assign(canvas, { width: width * devicePixelRatio, height: height * devicePixelRatio });
    const pen = canvas.getContext('2d')!;
    pen.scale(devicePixelRatio, devicePixelRatio);
    pen.lineJoin = 'round';
    pen.fillStyle = GROUND_COLORS.sea;
    pen.fillRect(0, 0, width, height);

    const land = toPath(map, LANDS);
    pen.fillStyle = GROUND_COLORS.land;
    pen.fill(land);
    pen.save();
    pen.clip(land);
    paintBuiltUp(map, pen);
    pen.restore();
    strokePath(pen, toPath(map, RIVERS), GROUND_COLORS.sea, Math.max(map.getZoom() - 4, 1));
    strokePath(pen, toPath(map, BORDERS), GROUND_COLORS.border);
    strokePath(pen, toPath(map, gridOf(map)), GROUND_COLORS.grid);
    paintNames(map, pen);
  });
}

function toPath(map: Map, lines: Line[]) {
  const path = new Path2D();
  for (const line of lines) {
    line.forEach(([longitude, latitude], index) => {
      const { x, y } = map.latLngToContainerPoint([latitude, longitude]);
      path[index ? 'lineTo' : 'moveTo'](x, y);
    });
  }
  return path;
}

function strokePath(pen: Pen, path: Path2D, strokeStyle: string, lineWidth = 1) {
  Object.assign(pen, { strokeStyle, lineWidth }).stroke(path);
}

const pixelsPerDegree = (map: Map) => (256 * 2 ** map.getZoom()) / 360;

function gridOf(map: Map): Line[] {
  const step = GRID_STEPS.find((degrees) => degrees * pixelsPerDegree(map) >= GRID_PIXELS) ?? 90;
  const multiplesBetween = (least: number, most: number) =>
    Array.from({ length: Math.ceil((most - least) / step) }, (_, index) => (Math.ceil(least / step) + index) * step);
  const [west, south, east, north] = map.getBounds().toBBoxString().split(',').map(Number);
  // prettier-ignore
  return [
    ...multiplesBetween(west, east).map((longitude): Line => [[longitude, south], [longitude, north]]),
    ...multiplesBetween(south, north).map((latitude): Line => [[west, latitude], [east, latitude]]),
  ];
}

function paintBuiltUp(map: Map, pen: Pen) {
  pen.fillStyle = GROUND_COLORS.builtUp;
  for (const [, longitude, latitude, km] of TOWNS) {
    const { x, y } = map.latLngToContainerPoint([latitude, longitude]);
    const radius = (km / KM_PER_DEGREE / Math.cos((latitude * Math.PI) / 180)) * pixelsPerDegree(map);
    pen.beginPath();
    // Uneven, or it would pass for a circle that the screen has drawn.
    for (let angle = 0; angle < 2 * Math.PI; angle += 0.2) {
      const reach = radius * (0.8 + 0.14 * Math.sin(3 * angle + longitude * 9) + 0.09 * Math.sin(7 * angle + latitude));
      pen.lineTo(x + reach * Math.cos(angle), y + reach * Math.sin(angle));
    }
    pen.fill();
  }
}

/** A name gives way to those of larger towns. */
function paintNames(map: Map, pen: Pen) {
  Object.assign(pen, { font: '500 11px system-ui, sans-serif', textAlign: 'center', lineWidth: 3 });
  Object.assign(pen, { fillStyle: GROUND_COLORS.name, strokeStyle: GROUND_COLORS.land });
  const paintedNames: { x: number; y: number }[] = [];
  for (const [name, longitude, latitude] of TOWNS) {
    const { x, y } = map.latLngToContainerPoint([latitude, longitude]);
    if (paintedNames.some((other) => Math.abs(other.x - x) < 70 && Math.abs(other.y - y) < 36)) continue;
    paintedNames.push({ x, y });
    pen.strokeText(name, x, y + 15);
    pen.fillText(name, x, y + 15);
    pen.beginPath();
    pen.arc(x, y, 2, 0, 2 * Math.PI);
    pen.fill();
  }
}
