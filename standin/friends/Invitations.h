#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The people whom a user has invited to the game. Each reward is paid once, by mail.
struct Invitations {
  std::string facebookID;
  std::set<std::string> byFacebook, byPlatform;
  int dayNo = 0, today = 0;
  KEPT(facebookID, byFacebook, byPlatform, dayNo, today)
};

}  // namespace StandIn
