/* Until the installed app tells its own id, the id of the build counts. The first key is the native shell's copy. */
for (const key of ['LUMRAApp::native::appid', 'LUMRAApp::appid']) {
  const found = localStorage.getItem(key);
  console.log(key, found);
  if (!found) {
    localStorage.setItem(key, nativeAppId);
    console.log(key, 'set to', nativeAppId);
  }
}
