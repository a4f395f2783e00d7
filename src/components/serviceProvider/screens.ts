export { serviceProviderDetail, serviceProviderList } from './serviceProvider'
