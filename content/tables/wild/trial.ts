import { unbuilt } from '../../opening'

unbuilt(1600, '单人试炼', 'stairs-goal_red', 600)
unbuilt(1610, '团队试炼', 'team-idea_red', 601)
