#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
namespace Season {
struct MissionInfo;
}
namespace Unit {
class ItemUnitUI;
class PlayerBaseUI;
class ScrollViewUI;
}  // namespace Unit

/// A player who has achieved a mission; a tap shows his card.
class SeasonMissionAchievePlayerListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& player);

 private:
  void OnClickItem();

  Ref<Unit::PlayerBaseUI> uiPlayer;
  Ptr<PlayerBase> currPlayer;
};

/// What the chosen mission pays, and who has achieved it.
class SeasonMainMissionRewardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::MissionInfo& info);

 private:
  Ref<Unit::ItemUnitUI> uiRewardItem;
  Ref<Unit::ScrollViewUI> uiPlayers;
  Ref<Label> label_PlayerEmptyDesc, label_TeamNotiDesc;
};
