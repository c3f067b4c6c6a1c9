import { unbuilt } from '../../opening'

unbuilt(5600, '元素圣殿', 'greek-temple_cyan', 5001)
