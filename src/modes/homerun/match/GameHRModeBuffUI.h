#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class Sprite;

/// The four buffs; those that the game runs with are lit.
class GameHRModeBuffUI : public HRModeScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  struct Item {
    void Set(int buffID) const;
    void SetEnable(bool isEnabled) const;

    Ref<Sprite> sprite_BG, sprite_Icon;
    RECORD_FIELDS(sprite_BG, sprite_Icon)
  };

  /// By buff.
  std::vector<Item> item_Buffs;
};
