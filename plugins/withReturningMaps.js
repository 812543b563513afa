const amendLibrary = require('./amendLibrary');

const MAP_SOURCE = require.resolve('react-native-maps/android/src/main/java/com/rnmaps/maps/MapView.java');

const AMENDMENTS = [
  // A map that was covered before it was ready has no state to come back to, and yet its markers.
  [
    'if (savedMapState != null) {\n            super.onCreate(savedMapState);',
    'if (savedFeatures != null) {\n            super.onCreate(savedMapState);',
  ],
  // Nor does it know its place. One that was covered again in the meantime leaves all to the next.
  [
    'getMapAsync((map)->{\n                onMapReady(map);\n                if (savedFeatures',
    `ViewAttacherGroup group = attacherGroup;
            getMapAsync((map)->{
                if (attacherGroup != group) return;
                if (savedMapState == null) initialRegionSet = false;
                onMapReady(map);
                if (savedFeatures`,
  ],
  // It has no markers yet then: those of the first time count.
  [
    'savedFeatures = new ArrayList<>(features);\n',
    'if (savedFeatures == null) savedFeatures = new ArrayList<>(features);\n',
  ],
  // A marker that moves up the list while covered would stay on the map for good.
  ['safeRemoveFeatureFromAttacherGroup(feature);\n        } else', 'safeRemoveFromParent(feature);\n        } else'],
];

const isAmended = (source) => AMENDMENTS.every(([, after]) => source.includes(after));

function keepMarkers(source) {
  if (isAmended(source)) return source;
  return AMENDMENTS.reduce((amended, [before, after]) => {
    if (amended.split(before).length !== 2) {
      throw new Error('react-native-maps has changed: look at plugins/withReturningMaps.js');
    }
    return amended.replace(before, () => after);
  }, source);
}

/**
 * Android takes a covered screen away, and Google's map is made anew when it comes back. This amends how the library puts
 * the markers on the new one.
 */
module.exports = (config) => amendLibrary(config, 'android', MAP_SOURCE, keepMarkers);
Object.assign(module.exports, { keepMarkers, MAP_SOURCE });
