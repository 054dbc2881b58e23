#pragma once

#include "engine/base/Date.h"
#include "tests/support/Road.h"
#include "tests/support/Tables.h"

/// A user with a team who goes to their club, or looks for one, while the club war is open.
class ClubVisit : public Road {
 protected:
  ClubVisit() {
    LoadTables();
    DateTime::SetNow(DateTime(2026, 4, 1, 12, 50, 0));
    peers.user.CreateTeam("Sluggers", 1, 2);
  }
  ~ClubVisit() override { DateTime::SetNow({}); }

  void Open() {
    SignIn();
    Enter();
  }
  void Enter() {
    Tap("Btn_Club");
    UntilScene(SceneType::ClubScene);
    UntilAnswered();
    driver.Frames(5);
  }
  /// Expects that client and server agree on the user's money and club. Call it in the club house.
  void ExpectSameClub();
};
