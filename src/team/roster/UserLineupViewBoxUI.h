#pragma once

#include "ui/boxes/NotOpenYet.h"

class UserTeamInfo;

/// Another user's lineups and standing.
class UserLineupViewBoxUI {
 public:
  static void Open(const Ptr<UserTeamInfo>& /*team*/) { ShowNotOpenYet(); }
};
