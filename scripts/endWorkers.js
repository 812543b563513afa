// For the processes of a whole test run. Before it ends, Node takes a worker's heap apart, which outlasts the half second
// that Jest grants: it would report a leak where there is none.
if (process.argv[1]?.includes('jest-worker')) process.on('exit', () => process.exit());
