#pragma once

#include "app/frame/SceneType.h"
#include "engine/services/Files.h"
#include "menu/lobby/GameModeSelectUI.h"
#include "shell/login/states/LoginState.h"
#include "standin/Peers.h"
#include "standin/servers/ContentServer.h"
#include "tests/support/GameTest.h"

/// The real client on a new device, with the stand-in on real sockets; the game servers take a turn in every frame. The
/// missions of the user's first week are behind him, so that nothing opens by itself.
class Road : public GameTest {
 protected:
  Road();
  ~Road() override;

  /// Both go from the logos to the main menu; the user's state is then in `peers.user`.
  void SignInAsNewUser(int teamNo = 1, const std::string& teamName = "Sluggers");
  /// Skips team creation: gives the stand-in's user a team, unless there is one.
  void SignIn();

  /// Starts at the logos, or starts over there. Set `AppConfig::forcesPatchMode` or call `Fakes::Install` before.
  void Launch();
  /// Agrees to a download and signs in as a guest where it is asked to.
  void WaitForTouchToStart();
  void TouchToStart();
  /// On the club carousel, or the page before it.
  void PickClub(int teamNo);
  /// From the first step of team creation.
  void CreateTeam(int teamNo, const std::string& teamName);

  /// The clock stands still while settings, address or bundles are fetched, so that what follows is the same on any
  /// machine.
  void Frames(int count = 1);

  /// Taps, and waits for the answer and for what pops up.
  void Tap(const Driver::Target& target);
  /// From the main menu or the lobby, through the tile of that mode.
  void TapMode(GameModeSelectUI::BTN mode);

  // Each throws when it has waited in vain.
  void Until(const std::function<bool()>& done, std::string_view what = "the condition");
  void UntilScene(SceneType type);
  void UntilMessageBox();
  /// Until no request awaits its answer.
  void UntilAnswered();
  void AnswerBox(bool ok = true);
  /// As somebody who wants to be gone from a match: the back key, "Exit", and yes.
  void WalkOut();
  /// From the result of a match over its reward to whatever follows.
  void PickReward();
  bool HasMessageBox() const;
  /// What the client believes to have.
  static int64_t cash();
  /// `None` outside the login scene and before its first state.
  static LoginSceneSeq loginState();

  TemporaryFolder device;
  StandIn::Peers peers;
  StandIn::ContentServer content{0, peers};

 private:
  std::string formerDataFolder_ = Files::DataFolder();
};
