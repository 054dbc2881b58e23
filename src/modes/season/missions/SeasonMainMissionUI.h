#pragma once

#include "modes/season/widgets/SeasonSquadTabUI.h"
#include "ui/screens/UIBase.h"

class Label;
class SeasonMainMissionRewardUI;
class Sprite;
namespace Season {
struct MissionInfo;
}
namespace Unit {
class ScrollViewUI;
}

/// A mission of the season, with the number of the user's players who have achieved it.
class SeasonMissionListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::MissionInfo& info);
  void RefreshSelectMark(int selectedMissionID);

  Callback<int> onClickSeasonMission;

 private:
  void OnClickItem();

  Ref<Label> label_MissionDesc, label_AchieveCount;
  Ref<Sprite> sprite_AchieveBG;
  Ref<Object> go_SelectMark;
  int missionID = 0;
};

/// The page of the season's home screen that lists the missions.
class SeasonMainMissionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Opens on the team's missions.
  void Apply() { uiMissionTab->Choose(SeasonSquadTabUI::Tab::Team); }

 private:
  void OnClickChangeTab(SeasonSquadTabUI::Tab tab);
  void OnClickSeasonMission(int missionID);

  Ref<SeasonSquadTabUI> uiMissionTab;
  Ref<Unit::ScrollViewUI> uiMissionList;
  Ref<SeasonMainMissionRewardUI> uiMissionReward;
};
