#pragma once

class PlayerBase;

namespace StandIn {

class User;

/// Builds the user's card, or a player whom they have created, as they see it: with all growth, training and equipment.
/// Whatever is paid or rolled for a card goes by this. Null if it is not theirs.
Ptr<PlayerBase> OwnCard(const User& user, int uniqueID);

}  // namespace StandIn
