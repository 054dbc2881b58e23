#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerMaterial.h"
#include "social/trophies/TrophyRoomManager.h"

struct ItemData;

namespace Legend {

/// The two crafting lines: legend cards and top cards.
GAME_ENUM(CType, int, None = -1, Legend, NewCard)
GAME_ENUM(CardState, int, None, Manufacture, Complete, FinalComplete)
GAME_ENUM(FilterType, int, Release, Team, Position)
/// Whether a card is collected when it is ready, or paid for to be ready now.
GAME_ENUM(RewardType, uint8_t, None, Dia)

/// How far the user has come with one craftable card.
struct CardInfo {
  /// To have it now; 0 unless it is being made.
  int GetCashCount() const;

  CType cardType = CType::None;
  int legendUID = 0;
  CardState cardState = CardState::None;
  /// The end of the manufacture.
  ExpireTimer timer = {};
};

/// The recipe of one card with what the user has put into it.
struct MaterialInfo {
  /// The user's contracts; null when he has none.
  Ptr<ItemData> itemData() const;
  int itemUID() const;
  int itemStackCount() const;

  /// Everything that the recipe asks for, and what is there: the trophies, the cards and the contract.
  int GetTotalMaterialCount() const;
  int GetRegisterCount() const;
  bool GetCanRegister() const { return GetRegisterCount() >= GetTotalMaterialCount(); }

  int cardType = -1, legendUID = 0;
  std::vector<PlayerMaterial> lstPlayer = {};
  /// Those that would be spent; an entry that asks for nothing stays in its place.
  std::vector<TrophyMaterial> lstTrophy = {};
  int itemID = 0, itemValue = 1;
};

}  // namespace Legend
