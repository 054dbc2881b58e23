#pragma once

#include "cards/PlayerBase.h"

/// Questions about all players of the game, and about the user's cards.
namespace Manage::Utility {

/// Full names to suggest for what was typed: first matches of the whole name, then of the first, then of the last.
std::vector<std::string> GetPlayerListByInputString(std::string_view name);
/// The ids of the players whose full name contains `name`, in any case.
std::vector<int> GetPlayerListByFullName(std::string_view name);

Ptr<PlayerBase> FindPlayerCard(int uID);
/// Removes the card with the equipment that it wears, and its place in the collection book.
void RemovePlayerCard(Ptr<PlayerBase> card);
/// Sets the price of every such card that is not rented; false if the user has none.
bool RefreshPlayerPrice(int playerUID, uint8_t enchant, uint8_t rank, int64_t auctionPrice);
bool RefreshPlayerPrice(const Ptr<PlayerBase>& player, int64_t auctionPrice);

// Whether the card is barred from the market.
bool GetNonMarketRegister(const PlayerBase& playerBase);
bool GetNonMarketRegister(const PlayerData& playerData);
/// Whether the card strengthens team badges, and by how much.
bool GetBonusTeamBadge(const PlayerBase& pb, int* addValue = nullptr);
/// Whether the card's kind has any special function.
bool GetSpecialFunc(const Ptr<PlayerBase>& pb);

// The players that a pack shows; nothing for an item without such a list.
bool IsMarketPlayerListItem(int itemUID);
std::optional<CardList> GetMarketPlayerList(int itemUID);
bool IsRosterPlayerListItem(int itemUID);
std::optional<CardList> GetRosterPlayerList(int itemUID);

/// Shows in a card-draft view which legend and which team badge the player is a material for.
void ApplyMaterialLabel(const Ref<Object>& view, int playerID);

}  // namespace Manage::Utility
