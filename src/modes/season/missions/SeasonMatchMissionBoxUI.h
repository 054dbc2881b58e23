#pragma once

#include "modes/season/missions/MissionTarget.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Picture;
class SeasonMatchMissionComboUI;
class Sprite;

/// A game's mission, and the rewards for fulfilling several in a row.
class SeasonMatchMissionBoxUI : public PopupUI {
 public:
  /// Shows the mission of the next game, or how the mission of the last game ended.
  NESTED_ENUM(Type, int, View, Result)

  /// `level` is the season's level.
  static void Open(Type type, const Season::MatchMission& matchMission, int level);

  void Describe(Fields& f) override;

 private:
  void Apply(Type type, const Season::MatchMission& matchMission, int level);
  void SetMissionInfo(const Season::MatchMission::Info& mission);

  MissionTarget target;
  Ref<Label> label_MissionDesc, label_Reward;
  Ref<Sprite> sprite_Achieve;
  Ref<Picture> texture_Reward;
  Ref<SeasonMatchMissionComboUI> uiCombo;
};
