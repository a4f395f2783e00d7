export { serviceProviderDetail, serviceProviderList } from './serviceProviderList'
