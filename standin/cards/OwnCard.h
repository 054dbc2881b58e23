#pragma once

class PlayerBase;

namespace StandIn {

class User;

/// Builds the user's card, or a player whom they have created, as they see it: with all growth, training and equipment.
/// Prices and chances are worked out from this card. Null if the user has no such card.
Ptr<PlayerBase> OwnCard(const User& user, int uniqueID);

}  // namespace StandIn
