// The house, from the roof to the ground. What stands here may import from its own place and from those below it.
const FLOORS = [
  'src/start',
  'src/pages',
  'src/areas/debug',
  'src/areas/admin',
  'src/areas/user',
  'src/areas/publish',
  'src/areas/home',
  'src/areas/groups',
  'src/areas/refunds',
  'src/areas/order',
  'src/areas/pickup',
  'src/areas/mall',
  'src/areas/video',
  'src/areas/discover',
  'src/areas/reports',
  'src/areas/forum',
  'src/areas/places',
  'src/areas/notice',
  'src/areas/pay',
  'src/areas/account',
  'src/areas/tools',
  'src/areas/campaign',
  'src/areas/ads',
  'src/areas/update',
  'src/links',
  'src/components',
  'src/composables',
  'src/session',
  'src/stores',
  'src/app',
  'src/i18n',
  'src/platform',
  'src/lib',
]

const under = (folders) => `^(${folders.join('|')})/`

export default {
  forbidden: [
    ...FLOORS.slice(1).map((floor, i) => ({
      name: 'import-from-above',
      comment:
        'It stands below what it imports (see the list in floors.config.mjs). Move what both need further down, or let the upper one hand it in.',
      severity: 'error',
      from: { path: under([floor]), pathNot: '\\.test\\.ts$' },
      to: { path: under(FLOORS.slice(0, i + 1)) },
    })),
    {
      name: 'import-in-a-circle',
      comment: 'These files import each other. Move what both need into a file of its own.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.vue', '.js', '.mjs'] },
  },
}
