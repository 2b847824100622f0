export { routes as onboardingRoutes } from '@/flows/screens/routes';
