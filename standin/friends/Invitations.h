#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The people whom a user has invited to the game. The rewards for that come by mail, each only once.
struct Invitations {
  std::string facebookID;
  std::set<std::string> byFacebook, byPlatform;
  /// `today` counts the people in `byPlatform` who were invited on the day `dayNo`.
  int dayNo = 0, today = 0;
  KEPT(facebookID, byFacebook, byPlatform, dayNo, today)
};

}  // namespace StandIn
