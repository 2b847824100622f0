process.env.TZ = 'UTC';
process.env.EXPO_PUBLIC_ENVIRONMENT ??= 'Dev';
