#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/recipes/PlayerMaterial.h"
#include "user/trophies/TrophyRoomManager.h"

struct ItemData;

namespace Legend {

/// The two kinds of craftable cards: legend cards (`Legend`) and top cards (`NewCard`).
GAME_ENUM(CType, int, None = -1, Legend, NewCard)
GAME_ENUM(CardState, int, None, Manufacture, Complete, FinalComplete)
GAME_ENUM(FilterType, int, Release, Team, Position)
/// How the user gets a card: `None` when it is ready, `Dia` if they pay diamonds to have it now.
GAME_ENUM(RewardType, uint8_t, None, Dia)

/// The state of one craftable card.
struct CardInfo {
  /// The diamonds that it costs to have the card now; 0 unless it is being made.
  int GetCashCount() const;

  CType cardType = CType::None;
  int legendUID = 0;
  CardState cardState = CardState::None;
  /// Runs until the card is ready.
  ExpireTimer timer = {};
};

/// The recipe of one card, with what the user has put into it.
struct MaterialInfo {
  /// The user's contracts, an item that every recipe needs; null if they have none.
  Ptr<ItemData> itemData() const;
  int itemUID() const;
  int itemStackCount() const;

  /// How many trophies, cards and contracts the recipe needs, and how many of them the user has provided.
  int GetTotalMaterialCount() const;
  int GetRegisterCount() const;
  bool GetCanRegister() const { return GetRegisterCount() >= GetTotalMaterialCount(); }

  int cardType = -1, legendUID = 0;
  std::vector<PlayerMaterial> lstPlayer = {};
  /// The trophies that would be spent. Entries that need nothing stay in the list, so that the indices fit the recipe.
  std::vector<TrophyMaterial> lstTrophy = {};
  int itemID = 0, itemValue = 1;
};

}  // namespace Legend
