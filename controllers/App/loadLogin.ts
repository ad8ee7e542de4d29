/**
 * Loads the modules for the login in parallel; the promise rejects if one import fails.
 */
export const loadLogin = () =>
  Promise.all([
    import('@/controllers/Login/LoginNavigation'),
    import('@/core/LocalConfigController'),
    import('@/platform/navigation/views/TopBar'),
    import('@/src/app/Components/images/Icon'),
    import('@/src/routes/public/AltenrateOnboarding/Login/Login'),
  ]);
