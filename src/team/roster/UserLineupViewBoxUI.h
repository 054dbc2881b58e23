#pragma once

#include "ui/boxes/NotOpenYet.h"

class UserTeamInfo;

/// Another user's lineups and standing.
// Partial: only the entry that other screens call.
class UserLineupViewBoxUI {
 public:
  static void Open(const Ptr<UserTeamInfo>& /*team*/) { ShowNotOpenYet(); }
};
