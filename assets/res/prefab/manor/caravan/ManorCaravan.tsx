export { plainBuilding as default } from '../../../manor/building'
