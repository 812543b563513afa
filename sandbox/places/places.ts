/** Where seeded members live and seeded ads are. */
export const places = {
  paris: { city: 'Paris', zip: '75011', country: 'FR', latitude: 48.8592, longitude: 2.3799 },
  versailles: { city: 'Versailles', zip: '78000', country: 'FR', latitude: 48.8049, longitude: 2.1204 },
  lyon: { city: 'Lyon', zip: '69006', country: 'FR', latitude: 45.7699, longitude: 4.8506 },
  bordeaux: { city: 'Bordeaux', zip: '33000', country: 'FR', latitude: 44.8412, longitude: -0.5801 },
  nantes: { city: 'Nantes', zip: '44000', country: 'FR', latitude: 47.2184, longitude: -1.5536 },
  lille: { city: 'Lille', zip: '59000', country: 'FR', latitude: 50.6366, longitude: 3.0635 },
  biarritz: { city: 'Biarritz', zip: '64200', country: 'FR', latitude: 43.4832, longitude: -1.5586 },
  megeve: { city: 'Megève', zip: '74120', country: 'FR', latitude: 45.8567, longitude: 6.6175 },
  geneva: { city: 'Genève', zip: '1204', country: 'CH', latitude: 46.2044, longitude: 6.1432 },
  london: { city: 'London', zip: 'SW7 2DG', country: 'GB', latitude: 51.4941, longitude: -0.1738 },
};
