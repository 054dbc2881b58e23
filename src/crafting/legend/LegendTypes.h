#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerMaterial.h"

namespace Legend {

/// The two crafting lines: legend cards and top cards.
GAME_ENUM(CType, int, None = -1, Legend, NewCard)
GAME_ENUM(CardState, int, None, Manufacture, Complete, FinalComplete)
GAME_ENUM(FilterType, int, Release, Team, Position)

/// How far the user has come with one craftable card.
struct CardInfo {
  CType cardType = CType::None;
  int legendUID = 0;
  CardState cardState = CardState::None;
  /// The end of the manufacture.
  ExpireTimer timer = {};
};

/// The recipe of one card with what the user has put into it.
struct MaterialInfo {
  int cardType = -1, legendUID = 0;
  std::vector<PlayerMaterial> lstPlayer;
};

}  // namespace Legend
