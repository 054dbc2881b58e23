#pragma once

#include "cards/PlayerBase.h"

/// A card that the user has crafted, as the server's answer describes it. It is only for showing: the card itself comes
/// by mail.
struct CraftedCard {
  /// Null for an unknown player.
  Ptr<PlayerBase> Build() const;

  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  PlayStyle playStyle = PlayStyle::None;
  int64_t price = 0;
};
