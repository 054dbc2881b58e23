#pragma once

#include "modes/versus/VersusManager.h"
#include "standin/versus/VersusLobby.h"
#include "tests/support/CreatedPlayers.h"
#include "tests/support/Road.h"
#include "ui/screens/MainUI.h"

/// A signed-in user with two created players, who goes to the versus mode. The stand-in's clock follows the frames.
class VersusRoad : public Road {
 protected:
  using Outcome = Versus::MatchPoint::Result;

  VersusRoad() {
    peers.now = [] { return DateTime::FromUnixSeconds(0) + TimeSpan::FromSeconds(Time::real); };
    created = FieldCreatedPlayers(peers.user);
    // The day of the first login decides who asks to be the user's friend.
    DateTime::SetNow(DateTime(2026, 4, 1, 12));
    SignIn();
    UntilAnswered();
  }

  void Enter() {
    TapMode(GameModeSelectUI::BTN::VersusAction);
    UntilScene(SceneType::VersusScene);
    UntilAnswered();
  }

  StandIn::VersusRecord& record() { return VersusRecordOf(peers, peers.user.userKey); }

  CreatedPlayers created;
  VersusManager& versus = VersusManager::Inst();
};
