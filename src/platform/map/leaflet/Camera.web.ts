import { latLng, point, type LatLng, type Map } from 'leaflet';
import type { Coordinate, MapRegion } from '../../position/Coordinate';
import type { MapBoundaries, MapPadding } from '../MapProps';

/** Mercator's projection has no poles. */
const MAX_LATITUDE = 85;

export const toLatLng = ({ latitude, longitude }: Coordinate) => latLng(latitude, longitude);

export function toCoordinate(place: LatLng): Coordinate {
  const { lat, lng } = place.wrap();
  return { latitude: lat, longitude: lng };
}

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** Moves a map by regions, within its padding. */
export class Camera {
  padding?: MapPadding;
  /** The last region asked for, until the member moves the map: a box that changes its size shows it again. */
  private requestedRegion?: MapRegion;
  private animationFrame = 0;
  private isSilent = false;

  constructor(
    private map: Map,
    private onMoved: (region: MapRegion) => void,
  ) {
    map.on('movestart', () => this.isSilent || this.cancelMove());
    map.on('moveend', () => this.isSilent || this.reportRegion());
  }

  /** Frame by frame: the library's own flight stretches circles and outlines until it lands. */
  moveTo(region: MapRegion, duration: number) {
    this.cancelMove();
    this.requestedRegion = region;
    if (!this.updateSize()) return;

    const { map } = this;
    const from = { centre: map.project(map.getCenter(), 0), zoom: map.getZoom() };
    const to = this.fitRegion(region);
    const start = performance.now();
    const step = () => {
      const time = duration > 0 ? Math.min((performance.now() - start) / duration, 1) : 1;
      const eased = 1 - (1 - time) ** 3;
      const zoom = from.zoom + (to.zoom - from.zoom) * eased;
      // The centre keeps pace with the scale, so that the destination never leaves the screen.
      const narrowing = 2 ** -to.zoom - 2 ** -from.zoom;
      const share = Math.abs(to.zoom - from.zoom) < 0.01 ? eased : (2 ** -zoom - 2 ** -from.zoom) / narrowing;
      const centre = from.centre.add(to.centre.subtract(from.centre).multiplyBy(share));
      this.moveSilently(() => map.setView(map.unproject(centre, 0), zoom, { animate: false }));
      if (time < 1) this.animationFrame = requestAnimationFrame(step);
      else this.reportRegion();
    };
    step();
  }

  showRegionAgain() {
    if (this.requestedRegion) this.moveTo(this.requestedRegion, 0);
    else this.updateSize();
  }

  cancelMove() {
    cancelAnimationFrame(this.animationFrame);
    this.requestedRegion = undefined;
  }

  getBoundaries(): MapBoundaries {
    const { min, max } = this.visibleBox();
    const at = (x: number, y: number) => toCoordinate(this.map.containerPointToLatLng([x, y]));
    return { northEast: at(max.x, min.y), southWest: at(min.x, max.y) };
  }

  /** False for the map of a covered screen, which has no size. */
  private updateSize() {
    const { clientWidth, clientHeight } = this.map.getContainer();
    if (!clientWidth || !clientHeight) return false;
    this.moveSilently(() => this.map.invalidateSize({ animate: false }));
    return true;
  }

  private moveSilently(change: () => void) {
    this.isSilent = true;
    change();
    this.isSilent = false;
  }

  private visibleBox() {
    const { top = 0, right = 0, bottom = 0, left = 0 } = this.padding ?? {};
    return { min: point(left, top), max: this.map.getSize().subtract([right, bottom]) };
  }

  /** The centre is in the pixels of level 0. */
  private fitRegion({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
    const { map } = this;
    const corner = (side: number) =>
      map.project(
        [clamp(latitude + side * latitudeDelta, -MAX_LATITUDE, MAX_LATITUDE), longitude - side * longitudeDelta],
        0,
      );
    const [northWest, southEast] = [corner(0.5), corner(-0.5)];
    const span = southEast.subtract(northWest);
    const { min, max } = this.visibleBox();
    const scale = Math.min(Math.max(max.x - min.x, 1) / span.x, Math.max(max.y - min.y, 1) / span.y);
    const zoom = clamp(Math.log2(scale), map.getMinZoom(), map.getMaxZoom());
    const shift = map
      .getSize()
      .subtract(min.add(max))
      .divideBy(2 ** zoom);
    return { centre: northWest.add(southEast).add(shift).divideBy(2), zoom };
  }

  private reportRegion() {
    const { northEast, southWest } = this.getBoundaries();
    const longitudeDelta = (northEast.longitude - southWest.longitude + 360) % 360;
    const middle = latLng((northEast.latitude + southWest.latitude) / 2, southWest.longitude + longitudeDelta / 2);
    this.onMoved({ ...toCoordinate(middle), latitudeDelta: northEast.latitude - southWest.latitude, longitudeDelta });
  }
}
