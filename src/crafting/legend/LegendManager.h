#pragma once

#include "cards/PlayerBase.h"

/// The crafting of legend cards.
class LegendManager : public Singleton<LegendManager> {
 public:
  // What a material may ask for besides one main position.
  static constexpr int kAnyPosition = -1, kAnyBatter = 100, kAnyPitcher = 200;

  static bool GetAllPositionCheck(const PlayerBase& player, int materialPosition) {
    return materialPosition == kAnyPosition || materialPosition == (player.isPitcher() ? kAnyPitcher : kAnyBatter) ||
           materialPosition == ToInt(player.mainPosition());
  }
};
