#pragma once

#include "cards/rosters/SetInfo.h"

/// The rules for exchanging two cards in the roster editor, as far as they can be checked before the server is asked.
/// Nothing here writes to a card.
namespace TeamManage::ExchangeRules {

/// Whether the editor covers this card because it cannot be exchanged with the card that was picked first. A card of
/// the inventory has the slot index -1.
bool IsBlinded(const SetInfo& setInfo, const LineupSlot& card);
/// Whether the player can play that position at all. Anybody can sit on the bench or be the designated hitter.
bool CanPlay(const PlayerBase& card, PlayerPosition position);
bool IsOutOfPosition(const LineupSlot& slot);

// For these, both cards must be picked.
/// Whether the exchange puts a batter where he fields badly.
bool IsPanaltyPosition(const SetInfo& setInfo);
/// Whether both picks are in the batting order and each can field the other's position.
bool IsSatisfyByBatterPosition(const SetInfo& setInfo);
/// False if the exchange would bring the same person into the roster twice, on two cards.
bool IsSatisfyByPlayerNo(const SetInfo& setInfo);
bool IsSatisfyByPlayerNo_Staff(const SetInfo& setInfo);
/// Whether the exchange would bring more cards of one kind into the lineup than it may hold.
bool IsLimitOver(const SetInfo& setInfo);
Lineup LineupAfterExchange(const SetInfo& setInfo);

}  // namespace TeamManage::ExchangeRules
