#pragma once

#include "match/core/PlayType.h"
#include "modes/season/SeasonManager.h"
#include "net/PacketRead.h"
#include "standin/season/Seasons.h"
#include "tests/support/Road.h"

/// Takes a season through its messages against the stand-in as the season's screens do, without them. Every step throws
/// when the server refuses it.
class SeasonClient : public Road {
 protected:
  static SeasonManager& season() { return SeasonManager::Inst(); }
  /// What the stand-in keeps.
  StandIn::RunningSeason& kept() { return peers.user.Of<StandIn::Seasons>().current; }

  /// Signs in and starts a season, at any level.
  void Create(int level);
  /// Asks which levels are open.
  void LoadLevels();
  void Begin(int level);
  /// Once its result is shown.
  void End();
  /// From the logos, to the round that the server names; the stand-in has only what it would keep in its file.
  void Restart();
  /// The same without a new login.
  void Reload();

  void StartGame(Match::PlayType type, bool isQuick = false);
  /// False when the game turns out to be over.
  bool ResumeGame();
  /// Makes it the running match, for the simulator; `Match::Instance::Destroy` ends it.
  static void BeginSimulated(const Ptr<Match::DataManager>& setUp);
  /// The game that is set up, by the simulator.
  void PlayQuickly();
  /// Simulates the other games and sends the round's report; the pennant race's lines only `withLines`.
  void SendRound(bool withLines = true);
  /// Reports the round, and opens the next one.
  void FinishRound();
  /// Whatever is due next: a round of the derby, a game and its round, a day of rest, a stage without the user, or a
  /// reward. A game is quick as long as there are tickets.
  void Step();

  /// The next message of that id.
  PacketRead Await(PROTOCOL_TYPE id);
  /// Takes the messages away from the scene, and forgets those that have come.
  void Listen();
  /// Hears of each message that nobody has awaited.
  virtual void OnUnawaited(PROTOCOL_TYPE, PacketRead&) {}
  /// Has it hear of those that have come since.
  void TellUnawaited();

  /// Without it the derby and the all-star game are passed over.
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
