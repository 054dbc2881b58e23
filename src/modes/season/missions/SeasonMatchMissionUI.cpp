/*
 * Fills a strip with one mission: the description, the reward and the target come from
 * `playMission`, while the progress comes from `comboCount` beside it.
 */
#include "modes/season/missions/SeasonMatchMissionUI.h"

#include "engine/layout/Template.h"
#include "modes/season/missions/MissionUtility.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Item/MatchMission", SeasonMatchMissionUI)

void SeasonMatchMissionUI::Describe(Fields& f) {
  FIELDS(label_MissionCount, label_MissionDesc, label_RewardValue, target);
}

void SeasonMatchMissionUI::Apply(const Season::MatchMission& info) {
  using namespace Season::Utility;
  const Season::MatchMission::Info& mission = info.playMission;
  UIUtil::SetLabel(label_MissionDesc, GetGameMissionDesc(mission.uID, mission.level, mission.goals, mission.currCount));
  // The tags wrap only the count, so a `comboCount` of 2 with a maximum of 5 reads 2/5 with just
  // the 2 marked.
  UIUtil::SetLabel(label_MissionCount,
                   Format("[FFA000]{0}[-]/{1}", info.comboCount, GetComboMissionMaxCount(mission.level)));
  UIUtil::SetLabel(label_RewardValue, GetGameMissionReward(mission.uID, mission.level));
  target.Apply(mission);
}
