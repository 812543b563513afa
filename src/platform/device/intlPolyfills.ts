// Hermes has no plural rules, and without them every plural comes out raw. Each of these needs those above it.
// They are forced because finding out whether they are needed is slow there.
import '@formatjs/intl-locale/polyfill-force.js';
import '@formatjs/intl-pluralrules/polyfill-force.js';
import '@formatjs/intl-pluralrules/locale-data/fr.js';
import '@formatjs/intl-pluralrules/locale-data/en.js';
