#pragma once

#include "standin/User.h"

struct ItemTBLData;

namespace StandIn {

class Session;

/// Whether the user has room for all the cards that an item holds, for a part of them, or for none.
enum class Fit { Whole, Part, None };

/// Returns the item itself, unless it is a pack with a version for each club: then returns that of the user's club.
/// Null for an unknown item.
const ItemTBLData* ItemFor(const User& user, int itemID);
/// Whether the item is opened rather than kept: a pack, a package, a sack, a box, or a draft, in which the user picks
/// each card from a few.
bool IsOpened(int itemID);
/// Checks whether the user can open `count` of the item. A draft fits as a whole or not at all, because each pick joins
/// the team at once.
Fit FitOf(const User& user, int itemID, int count = 1);

/// Gives the user what `count` copies of the item hold, and tells the client in a separate message, for which it may
/// already be waiting. Cards for which there is no room follow by mail. The caller has to remove the item or charge its
/// price.
void OpenItem(Session& session, int itemID, int count = 1);
/// Works like `OpenItem`, but for cards that the caller has drawn; the cheapest is shown first.
void OpenCards(Session& session, int itemID, std::vector<Card> cards);

}  // namespace StandIn
