#pragma once

#include "cards/PlayerBase.h"

/// Questions about all players of the game, and about the user's cards.
namespace Manage::Utility {

/// Suggests players' full names for the typed text. Matches of the whole name come first, then those of the first name,
/// then those of the last name.
std::vector<std::string> GetPlayerListByInputString(std::string_view name);
/// The ids of the players whose full name contains `name`, in upper or lower case.
std::vector<int> GetPlayerListByFullName(std::string_view name);

Ptr<PlayerBase> FindPlayerCard(int uID);
/// Removes the card and the equipment that it wears. If it filled a place in the collection book, that place goes to
/// another card that fits, if the user has one.
void RemovePlayerCard(Ptr<PlayerBase> card);
/// Sets the price of all the user's cards with this player, enchant level and rank, except rented cards. False if there
/// are none.
bool RefreshPlayerPrice(int playerUID, uint8_t enchant, uint8_t rank, int64_t auctionPrice);
bool RefreshPlayerPrice(const Ptr<PlayerBase>& player, int64_t auctionPrice);

// Whether the card is barred from the market.
bool GetNonMarketRegister(const PlayerBase& playerBase);
bool GetNonMarketRegister(const PlayerData& playerData);
/// Whether the card raises the bonus of a roster's team badge, and by how much.
bool GetBonusTeamBadge(const PlayerBase& pb, int* addValue = nullptr);
/// Whether cards of this kind have an advantage over others, such as better training.
bool GetSpecialFunc(const Ptr<PlayerBase>& pb);

/// Shows in `view` which legend card and which badge the user can make with this player's card as a material.
void ApplyMaterialLabel(const Ref<Object>& view, int playerID);

}  // namespace Manage::Utility
