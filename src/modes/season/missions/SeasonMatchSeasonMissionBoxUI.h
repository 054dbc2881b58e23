#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
namespace Season {
class MissionManager;
struct MissionClear;
}  // namespace Season
namespace Unit {
class PlayerBaseUI;
class ScrollViewUI;
}  // namespace Unit

/// A mission that was cleared, by whom, and what it paid.
class SeasonMatchSeasonMissionItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::MissionClear& clear);

 private:
  Ref<Label> label_Mission, label_Item;
  Ref<Unit::PlayerBaseUI> uiPlayer;
};

/// The missions of the season that the last game has cleared.
class SeasonMatchSeasonMissionBoxUI : public PopupUI {
 public:
  static void Open(const Season::MissionManager& missionMgr);

  void Describe(Fields& f) override;

 private:
  Ref<Unit::ScrollViewUI> uiList;
  Ref<Label> label_None;
};
