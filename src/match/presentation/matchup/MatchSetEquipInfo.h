#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Label;
class Sprite;
namespace Match {
class Player;
}

/// Shows whether a player wears sets of equipment, and lists them while it is pressed.
class MatchSetEquipInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Player& player);

 private:
  void OnPress() { tool_tip->SetActive(uiGrid->childCount() > 0); }
  void OnRelease() { tool_tip->SetActive(false); }

  Ref<Sprite> sprite_ToolTip, sprite_Icon;
  Ref<Label> label_SetEquip;
  Ref<Object> tool_tip, uiGrid, goItem;
  Ref<GameObjectPool> goPool;
};
