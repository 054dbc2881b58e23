#pragma once

class PlayerBase;

namespace StandIn {

class User;

/// A card, or a player of the user's own making, as he sees it himself: grown, trained and in what it wears. Whatever
/// is paid or rolled for a card goes by this one. Null when it is not his.
Ptr<PlayerBase> OwnCard(const User& user, int uniqueID);

}  // namespace StandIn
