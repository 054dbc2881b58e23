#pragma once

#include "cards/staff/StaffTypes.h"
#include "standin/User.h"

class PacketRead;

namespace StandIn {

/// True if the user has the card and may give it up: it is neither locked nor in a lineup.
bool IsSpare(const User& user, int cardID);
bool IsSpareStaff(const User& user, int staffID);
/// Deletes the card together with the equipment that it wears.
void Consume(User& user, int cardID);
/// How many items the stack with that unique id has; 0 if there is no such stack.
int PiecesOf(const User& user, int stackID);
/// The strongest effect of that kind among the user's managers and coaches, in millionths of a percent. Only those
/// count who are in a lineup and belong to the user's own club.
int64_t StaffRate(const User& user, Staff::TeamEffectType effect);

/// What a user gives up to raise the experience of a card: other cards, and items.
struct Materials {
  struct Pieces {
    int stackID = 0, count = 0;
  };

  static Materials Read(PacketRead& in);

  /// True if each material is named only once and the user may give it up for that target. Items must be of that
  /// category.
  bool AreSpare(const User& user, int targetID, ITEM_EFFECT_CATEGORY itemCategory) const;
  // Call these only for materials that are spare.
  int64_t count() const;
  /// The experience that they give, without any event.
  int64_t ExpFor(const User& user) const;
  void TakeFrom(User& user, ITEM_EFFECT_CATEGORY itemCategory) const;

  std::vector<int> cards;
  std::vector<Pieces> items;
};

}  // namespace StandIn
