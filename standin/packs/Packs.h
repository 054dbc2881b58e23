#pragma once

#include "standin/User.h"

struct ItemTBLData;

namespace StandIn {

class Session;

/// How much of what an item holds fits into the user's rooms for players and for staff.
enum class Fit { Whole, Part, None };

/// Some packs are another one for each club; no request names a club but the user's own. Null for an unknown item.
const ItemTBLData* ItemFor(const User& user, int itemID);
/// Whether the item is opened rather than kept: a pack, a package, a sack, a box or a draft.
bool IsOpened(int itemID);
/// Of so many of the item. Nothing fits a draft in part, for each pick joins the team at once.
Fit FitOf(const User& user, int itemID, int count = 1);

/// Gives the user what so many of the item hold, and tells his client by one event: an answer sent before it may let
/// the client wait for that. Cards for which he has no room follow by mail. Takes neither the item nor its price.
void OpenItem(Session& session, int itemID, int count = 1);
/// The same for cards that the caller has drawn; the cheapest is shown first.
void OpenCards(Session& session, int itemID, std::vector<Card> cards);

}  // namespace StandIn
