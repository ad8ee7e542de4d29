import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root} from '@/server/root';

type Run = (expression: string) => Promise<unknown>;

const TABS: Record<string, string> = {
  ProjectsTabScreen: 'Projects',
  ToolsTab: 'Tools',
  Notifications: 'Notifications',
  AppSettings: 'Settings',
};

/** The functions with which the app opens these screens. */
const OPENERS: Record<string, string> = {
  Project: 'showWorkspaceWithJustId(demo.workspaceId)',
  EditProject: 'openEditProject(demo.event, demo.workspaceId)',
};

/** Props for all other screens, with the records of one demo project. Sheets get them in `data`. */
const DEMO = `(async () => {
  const workspace = await WorkspaceController.getWorkspace(projectId('Hollis & June'));
  const {event} = workspace;
  return {workspaceId: workspace.id, workspace, eventId: event?.id, event, userId: ids.client, project: workspace};
})()`;

function routeOf(component: string) {
  for (const entry of readdirSync(path.join(root, 'src/routes'), {recursive: true, withFileTypes: true})) {
    if (!/bindings\.ts$/i.test(entry.name)) continue;
    const text = readFileSync(path.join(entry.parentPath, entry.name), 'utf8');
    const parts = text.split(/^ {2}(?=\w+: \{)/m);
    const found = parts.find(part => new RegExp(`module\\.${component}\\b`).test(part));
    if (found) return found.slice(0, found.indexOf(':'));
  }
}

/** Opens any registered screen: by the app's own function if `OPENERS` has one, or else with the demo's props. */
export function opener(run: Run, scope: Record<string, unknown>, tap: (text: string) => Promise<void>) {
  return async (name: string, given?: object) => {
    const routes = (await run('({...PublicRoutes, ...PrivateRoutes})')) as Record<string, string>;
    const key = name in routes ? name : routeOf(name);
    if (!key) throw new Error(`no screen is called ${name}`);
    if (TABS[key]) return tap(TABS[key]);
    scope.demo ??= await run(DEMO);
    if (OPENERS[key] && !given) return run(OPENERS[key]);
    scope.given = given ?? scope.demo;
    scope.screen = routes[key];
    const isSheet = /sheet|overlay|dialog|modal$/i.test(`${key} ${routes[key]}`);
    const props = '{...given, data: given.data ?? given}';
    return run(
      isSheet
        ? `ActionSheetPresenter.showActionSheetOverlay({screen}, ${props}.data)`
        : `NavigationAdapter.showModal({stack: {children: [{component: {name: screen, passProps: ${props}}}]}})`,
    );
  };
}
