#pragma once

#include "league/PlayType.h"
#include "modes/season/SeasonManager.h"
#include "net/PacketRead.h"
#include "standin/season/Seasons.h"
#include "tests/support/Road.h"

/// Plays a season through its messages with the stand-in, as the season's screens do, but without them. Every step
/// throws if the server refuses it.
class SeasonClient : public Road {
 protected:
  static SeasonManager& season() { return SeasonManager::Inst(); }
  /// The season as the stand-in stores it.
  StandIn::RunningSeason& kept() { return peers.user.Of<StandIn::Seasons>().current; }

  /// Signs in and starts a season, at any level.
  void Create(int level);
  /// Asks which levels are open.
  void LoadLevels();
  void Begin(int level);
  /// Ends the season; call it once the result has been shown.
  void End();
  /// Restarts the program and goes on in the round that the server names; the stand-in remembers only what it stores in
  /// its file.
  void Restart();
  /// Reloads the season without a new login.
  void Reload();

  void StartGame(Match::PlayType type, bool isQuick = false);
  /// False if the game turns out to be over.
  bool ResumeGame();
  /// Makes this the running match, for the simulator; `Match::Instance::Destroy` ends it.
  static void BeginSimulated(const Ptr<Match::DataManager>& setUp);
  /// Simulates the game that is set up.
  void PlayQuickly();
  /// Simulates the other games and sends the round's report. In the pennant race the players' statistics are sent after
  /// it, unless `withLines` is false.
  void SendRound(bool withLines = true);
  /// Reports the round, and opens the next one.
  void FinishRound();
  /// Does whatever is due next: a round of the derby, a game and its round, a day of rest, a stage of the post-season
  /// in which the user does not play, or a reward. The game is a quick one as long as there are tickets.
  void Step();

  /// Waits for the next message with this id.
  PacketRead Await(PROTOCOL_TYPE id);
  /// Receives the messages in place of the scene, and forgets those that have come.
  void Listen();
  /// Called with each message for which `Await` has not waited.
  virtual void OnUnawaited(PROTOCOL_TYPE, PacketRead&) {}
  /// Calls `OnUnawaited` for the messages that have come since the last `Await`.
  void TellUnawaited();

  /// If false, the derby and the all-star game are skipped.
  bool holdsEvents = false;

 private:
  void MoveOn();
  void OpenRound();
  void LoadBracket();
  void PlayOutStage();
  void AdvanceDerby();
  void TellFirst();

  std::deque<std::pair<PROTOCOL_TYPE, PacketRead>> inbox;
};
