// Imported first by whatever tests or measures the app. It then meets only the services on this machine: what `.env`, the
// shell and settings/ hold for a real build doesn't count.
for (const name of Object.keys(process.env)) {
  if (/^(EXPO_PUBLIC|GOOGLE_MAPS|INSIDER)_/.test(name)) delete process.env[name];
}
Object.assign(process.env, { EXPO_NO_DOTENV: '1', NO_SETTINGS_FILES: '1' });
