/**
 * Defines the test servers as fixed records, built by one small helper so that each has the same
 * three fields. The ids run from 49 to 69 without a gap or duplicate, but not in the order of the
 * list, so an entry's position says nothing about its id. The `envName` can't be derived from the
 * key either: `Dolomite` has `devenvdolomite.stg`.
 */
const environment = (id: number, envName: string, description: string) => ({id, envName, description});

/** The test servers that a developer can choose, in the order in which the app lists them. */
export const Environments = {
  Staging: environment(49, 'staging.stg', 'Staging'),
  Mobile: environment(50, 'mobile.stg', 'Mobile Staging'),
  Agate: environment(55, 'agate.stg', 'Agate Staging'),
  Basalt: environment(56, 'basalt.stg', 'Basalt 🦜 Staging'),
  Cobalt: environment(57, 'cobalt.stg', 'Cobalt 🦁 Staging'),
  Dolomite: environment(58, 'devenvdolomite.stg', 'Dolomite 🐺 Staging'),
  Flint: environment(59, 'flint.stg', 'Flint 🐬 Staging'),
  Garnet: environment(60, 'garnet.stg', 'Garnet 🦄 Staging'),
  Mica: environment(61, 'mica.stg', 'Mica 🐧 Staging'),
  Onyx: environment(65, 'onyx.stg', 'Onyx ✌️ Staging'),
  Quartz: environment(66, 'quartz.stg', 'Quartz 🐕 Staging'),
  Shale: environment(51, 'shale.e2e', 'Shale e2e'),
  Slate: environment(52, 'slate.e2e', 'Slate e2e'),
  Topaz: environment(53, 'topaz.e2e', 'Topaz e2e'),
  Zircon: environment(54, 'zircon.e2e', 'Zircon e2e'),
  Pumice: environment(62, 'pumice.stg', 'Pumice ✨ Staging'),
  Talc: environment(63, 'talc.stg', 'Talc 🐞 Staging'),
  Gneiss: environment(64, 'gneiss.stg', 'Gneiss 🐥 Staging'),
  Feldspar: environment(67, 'devenvfeldspar.stg', 'Feldspar 🦖 Staging'),
  Granite: environment(68, 'granite.e2e', 'Granite e2e'),
  Marble: environment(69, 'marble.e2e', 'Marble e2e'),
};

/**
 * The same object as the entry in the list, so comparing the two by identity works.
 */
export const defaultEnv = Environments.Mobile;
