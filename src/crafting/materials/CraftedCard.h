#pragma once

#include "cards/PlayerBase.h"

/// The card that an answer says was made. It comes by mail, so it is only to be shown.
struct CraftedCard {
  /// Null for an unknown player.
  Ptr<PlayerBase> Build() const;

  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  PlayStyle playStyle = PlayStyle::None;
  int64_t price = 0;
};
