#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class Sprite;

/// The four buffs, advantages that a user can buy for one game. A buff is lit if the user has bought it and has not
/// used it up.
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

  /// Indexed by `BuffItemEffectType`.
  std::vector<Item> item_Buffs;
};
