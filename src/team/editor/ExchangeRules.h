#pragma once

#include "team/editor/SetInfo.h"

/// What the editor knows about an exchange before the server is asked. Nothing here writes to a card.
namespace TeamManage::ExchangeRules {

/// Whether the card cannot take part in an exchange with the first pick. A card of the inventory has no slot index.
bool IsBlinded(const SetInfo& setInfo, const LineupSlot& card);
/// Whether the player can play that position at all. Anybody can sit on the bench or be the designated hitter.
bool CanPlay(const PlayerBase& card, PlayerPosition position);
bool IsOutOfPosition(const LineupSlot& slot);

// These need both picks.
/// Whether the exchange puts a batter where he fields badly.
bool IsPanaltyPosition(const SetInfo& setInfo);
/// Whether both are in the batting order and each can field the other's position.
bool IsSatisfyByBatterPosition(const SetInfo& setInfo);
/// False when the source's person would be in the roster twice.
bool IsSatisfyByPlayerNo(const SetInfo& setInfo);
bool IsSatisfyByPlayerNo_Staff(const SetInfo& setInfo);
/// Whether the lineup has no room for another card of the source's kind.
bool IsLimitOver(const SetInfo& setInfo);
Lineup LineupAfterExchange(const SetInfo& setInfo);

}  // namespace TeamManage::ExchangeRules
