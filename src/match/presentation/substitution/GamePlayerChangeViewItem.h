#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
namespace Match {
struct ChangeViewData;
}
namespace Unit {
class PlayerBaseUI;
}

/// One change as it is announced: the player who goes, the one who comes, and what for.
class GamePlayerChangeViewItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::ChangeViewData& change);

 private:
  Ref<Unit::PlayerBaseUI> unit_OutPlayer, unit_InPlayer;
  Ref<Sprite> sprite_OutBG;
  /// One of these three says what the change is for.
  Ref<Label> label_Position;
  Ref<Object> item_PosChange, item_Runners;
  Ref<Label> label_OutPos, label_InPos;
  std::array<Ref<Toggle>, 3> toggle_Runners;
};
