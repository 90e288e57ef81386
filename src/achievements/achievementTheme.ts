const achievementTheme = {
  green: { backgroundLight: '#2EB8C7', backgroundDark: '#13666F' },
  purple: { backgroundLight: '#B44D9C', backgroundDark: '#732F63' },
  gold: { backgroundLight: '#D1A229', backgroundDark: '#7C5C0F' },
  blue: { backgroundLight: '#0A949D', backgroundDark: '#29407C' },
};

export const themeNamed = (theme?: string) =>
  Object.entries(achievementTheme).find(([name]) => name === theme)?.[1] ?? achievementTheme.green;
