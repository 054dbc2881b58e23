#pragma once

#include "standin/User.h"
#include "team/staff/StaffTypes.h"

class PacketRead;

namespace StandIn {

/// Whether the user holds the card and may give it up: it is neither locked nor in a lineup.
bool IsSpare(const User& user, int cardID);
bool IsSpareStaff(const User& user, int staffID);
/// Together with what it wears.
void Consume(User& user, int cardID);
/// Of the stack with that unique id; 0 without one.
int PiecesOf(const User& user, int stackID);
/// The strongest such effect among the fielded staff of the user's own club, in millionths of a percent.
int64_t StaffRate(const User& user, Staff::TeamEffectType effect);

/// What a charge of experience offers.
struct Materials {
  struct Pieces {
    int stackID = 0, count = 0;
  };

  static Materials Read(PacketRead& in);

  /// Each is named once, and is the user's to give up for that target; items must be of that category.
  bool AreSpare(const User& user, int targetID, ITEM_EFFECT_CATEGORY itemCategory) const;
  // Only for materials that are spare.
  int64_t count() const;
  /// Before any event.
  int64_t ExpFor(const User& user) const;
  void TakeFrom(User& user, ITEM_EFFECT_CATEGORY itemCategory) const;

  std::vector<int> cards;
  std::vector<Pieces> items;
};

}  // namespace StandIn
