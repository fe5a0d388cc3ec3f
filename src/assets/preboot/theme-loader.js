/*
 * Puts the stored theme on the page before the first paint. It delays that paint, so it stays small.
 * The app goes on to use `themeloader` for the body class and the style sheets.
 */
var themeloader = (() => {
  const settingsPrefix = 'LUMRAApp::Theme::';
  const tenantId = localStorage.getItem('mandant_id');
  const activeTheme = read('LUMRAApp::settings');

  function read(key) {
    try {
      return JSON.parse(localStorage.getItem(key));
    } catch {
      return null;
    }
  }

  function write(key, value) {
    localStorage.setItem(key, JSON.stringify(value));
  }

  /** The body carries one theme class; dialogs lie outside the app's root element and take their look from it too. */
  function setThemeClass(value) {
    const others = [...document.body.classList].filter((name) => !/^\w*theme-/.test(name));
    document.body.className = [...others, value || 'theme-lumra-hell'].join(' ');
  }

  /** One link for each file. The sheets of a former theme stay in force until the first new one is. */
  function appendStyleSheet(themeId, file, href) {
    const id = `${themeId}::${file}`;
    let link = document.getElementById(id);
    if (!link) {
      link = document.createElement('link');
      Object.assign(link, { id, rel: 'stylesheet', type: 'text/css' });
      link.dataset.theme = themeId;
      document.head.append(link);
    }
    return new Promise((resolve) => {
      link.onerror = resolve;
      link.onload = () => {
        const links = [...document.querySelectorAll('link[data-theme]')];
        const older = links.slice(0, links.indexOf(link));
        older.filter(({ dataset }) => dataset.theme !== themeId).forEach((other) => other.remove());
        resolve();
      };
      link.href = href;
    });
  }

  async function appendFile(themeId, file, blob) {
    const reader = new FileReader();
    reader.readAsDataURL(blob);
    await new Promise((resolve) => (reader.onloadend = resolve));
    await appendStyleSheet(themeId, file, reader.result);
  }

  /** Takes the user's choice for the club, else the list's default, else its first variant. */
  function setDefaultTheme() {
    const names = read('LUMRAApp::themes')?.names ?? [];
    const choices = read('LUMRAApp::themes::usersetting') ?? {};
    const choice = choices[names[0]?.clubNameShort];
    let theme = names.find(({ value }) => value === choice) ?? names.findLast(({ isDefault }) => isDefault);
    if (!theme && names.length) {
      theme = names[0];
      write('LUMRAApp::themes::usersetting', { ...choices, [theme.clubNameShort]: theme.value });
    }
    setThemeClass(theme?.value);
    return theme;
  }

  /** Links the style sheets that the device holds for the theme, and shows its loading background. */
  async function appendFilesContent() {
    const themes = read('LUMRAApp::themes');
    const themeId = themes?.mandantId || tenantId;
    if (!themeId) {
      return;
    }
    const open = indexedDB.open('halvent', 1);
    open.onupgradeneeded = () => open.result.createObjectStore('lumraapp');
    const database = await answer(open);
    const files = database.transaction('lumraapp').objectStore('lumraapp');
    const prefix = `${settingsPrefix}File::${themeId}::`;
    const range = IDBKeyRange.bound(prefix, prefix + '\uffff');
    const [keys, blobs] = await Promise.all([answer(files.getAllKeys(range)), answer(files.getAll(range))]);
    database.close();

    const background = blobs[keys.indexOf(`${prefix}${activeTheme?.value}::loadingBackground`)];
    const message = document.getElementById('app-loading-message');
    if (background && message) {
      message.style.backgroundImage = `url(${URL.createObjectURL(background)})`;
    }
    await Promise.all(
      keys.map((key, index) => {
        const file = key.slice(prefix.length);
        // Sheets that the list no longer names are left from an older version.
        const inForce = blobs[index].type.startsWith('text/css') && (!themes?.files || themes.files.includes(file));
        return inForce && appendFile(themeId, file, blobs[index]);
      }),
    );
  }

  function answer(request) {
    return new Promise((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  }

  async function loadJSON(url) {
    const response = await fetch(url);
    if (response.status !== 200) {
      throw new Error(`${url}: ${response.status}`);
    }
    return response.json();
  }

  /** Puts the theme list of a folder on the page and gives the variant taken. */
  async function loadThemes(themeId, folder, query) {
    const themes = await loadJSON(`${folder}themes.json${query}`);
    if (localStorage.getItem('mandant_id') !== tenantId) {
      throw new Error('A tenant was chosen meanwhile, and its theme counts.');
    }
    write('LUMRAApp::themes', { ...themes, mandantId: themeId });
    for (const file of themes.files ?? []) {
      appendStyleSheet(themeId, file, folder + file);
    }
    return setDefaultTheme();
  }

  async function loadAndSetDefaultTheme() {
    await loadThemes('', 'assets/mandanten/default/', '');
    localStorage.setItem('LUMRAApp::themes::default', localStorage.getItem('LUMRAApp::themes'));
  }

  /** Fetches a first theme: the brand's while no tenant is chosen, or the app's own. From then on the app keeps it fresh. */
  async function init() {
    const code = originMappingList[localStorage.getItem('LUMRAApp::appid') || location.origin];
    console.debug(code ? `ORIGIN::vorhanden ${code}` : 'ORIGIN::nicht vorhanden');
    if (code && !tenantId) {
      if (read('LUMRAApp::themes')?.mandantId === code) {
        return;
      }
      const { themeUrl } = await loadJSON('assets/config/app.json');
      const brandingPrefix = `${themeUrl}/${code}/2021/`;
      console.debug('brandingPrefix:', brandingPrefix);
      const theme = await loadThemes(code, brandingPrefix, `?${Date.now()}`);
      if (theme) {
        write('LUMRAApp::settings', theme);
      } else {
        await loadAndSetDefaultTheme();
      }
    } else if (!activeTheme) {
      await loadAndSetDefaultTheme();
    }
  }

  for (const key of Object.keys(localStorage)) {
    if (key.startsWith(settingsPrefix)) {
      localStorage.removeItem(key);
    }
  }
  if (activeTheme) {
    setThemeClass(activeTheme.value);
  } else {
    setDefaultTheme();
  }
  // No flash of the built-in look: the page appears with its theme, or without it if the device is slow to read.
  const show = () => (document.body.style.visibility = '');
  document.body.style.visibility = 'hidden';
  const atTheLatest = setTimeout(show, 500);
  appendFilesContent()
    .catch((error) => console.debug('Error on read tenant css files from db', error))
    .finally(() => {
      clearTimeout(atTheLatest);
      show();
    });
  init().catch(() => undefined); // What cannot be loaded leaves the page as it is.

  return { setThemeClass, appendFile };
})();
