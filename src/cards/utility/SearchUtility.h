#pragma once

#include "cards/PlayerBase.h"

/// Questions about all players of the game, and about the user's cards.
namespace Manage::Utility {

/// Full names to suggest for what was typed: first matches of the whole name, then of the first, then of the last.
std::vector<std::string> GetPlayerListByInputString(std::string_view name);
/// The ids of the players whose full name contains `name`, in upper or lower case.
std::vector<int> GetPlayerListByFullName(std::string_view name);

Ptr<PlayerBase> FindPlayerCard(int uID);
/// Removes the card and the equipment that it wears. In the collection book another of the user's cards takes its
/// place, if one fits.
void RemovePlayerCard(Ptr<PlayerBase> card);
/// Sets the price of the user's cards of this player, enchant and rank that aren't rented; false if there are none.
bool RefreshPlayerPrice(int playerUID, uint8_t enchant, uint8_t rank, int64_t auctionPrice);
bool RefreshPlayerPrice(const Ptr<PlayerBase>& player, int64_t auctionPrice);

// Whether the card is barred from the market.
bool GetNonMarketRegister(const PlayerBase& playerBase);
bool GetNonMarketRegister(const PlayerData& playerData);
/// Whether the card raises the bonus of a roster's team badge, and by how much.
bool GetBonusTeamBadge(const PlayerBase& pb, int* addValue = nullptr);
/// Whether cards of this kind have an advantage over others, such as better training.
bool GetSpecialFunc(const Ptr<PlayerBase>& pb);

// Whether the game can list the players in this pack, and the list itself, which is empty or missing for other items.
bool IsMarketPlayerListItem(int itemUID);
std::optional<CardList> GetMarketPlayerList(int itemUID);
bool IsRosterPlayerListItem(int itemUID);
std::optional<CardList> GetRosterPlayerList(int itemUID);

/// Shows in a card-draft view which legend card and which team badge can be made with this player as a material.
void ApplyMaterialLabel(const Ref<Object>& view, int playerID);

}  // namespace Manage::Utility
