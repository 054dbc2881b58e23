#pragma once

#include "modes/versus/VersusManager.h"
#include "standin/versus/VersusLobby.h"
#include "tests/support/Road.h"
#include "ui/screens/MainUI.h"

/// A signed-in user on his way into versus; the stand-in's timers go by the frames.
class VersusRoad : public Road {
 protected:
  using Outcome = Versus::MatchPoint::Result;

  VersusRoad() {
    peers.now = [] { return DateTime::FromUnixSeconds(0) + TimeSpan::FromSeconds(Time::real); };
    SignIn();
    UntilAnswered();
  }

  void Enter() {
    driver.Tap("Btn_PlayMode");
    UntilScene(SceneType::GameModeScene);
    UntilAnswered();
    driver.Tap("uiGameModeItemList.3");
    UntilScene(SceneType::VersusScene);
    UntilAnswered();
  }

  /// Waits for the answer, and for what pops up.
  void Tap(const char* path) {
    driver.Tap(path);
    UntilAnswered();
    driver.Wait(0.4f);
  }

  StandIn::VersusRecord& record() { return VersusRecordOf(peers, peers.user.userKey); }

  VersusManager& versus = VersusManager::Inst();
};
