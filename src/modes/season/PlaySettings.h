#pragma once

#include "league/PlayType.h"

namespace Season {

/// How the user likes to play the season's games; kept on the device. A quick game is simulated at once, without being
/// shown, and costs a ticket.
class PlaySettings {
 public:
  /// Reads the stored settings; call it once the rosters have arrived.
  void Load();
  void ApplyPlayType(Match::PlayType type, Match::PlayPart style, bool isQuick);
  void ApplyPlayType(Match::PlayType type, Match::PlayPart style, bool isQuick, bool isQuickAD);
  void ApplyPlayRoster(int roster);
  void ApplyPassInning(int inning);
  // These ignore a count below 1.
  void ApplyQuickCount(int count);
  void ApplySimulCount(int count);
  void CountPlay();

  Match::PlayType playType() const { return playType_; }
  Match::PlayPart playStyle() const { return playStyle_; }
  bool playQuick() const { return playQuick_; }
  /// True if the user pays for the quick game with an advert instead of a ticket.
  bool isPlayQuickAD() const { return isPlayQuickAD_; }
  int playCount() const { return playCount_; }
  int playRoster() const { return playRoster_; }
  /// The inning from which the user plays. The earlier innings are simulated, and the screen only reports the plays.
  int passInning() const { return passInning_; }
  // How many games automatic play runs in a row: `quickCount` for quick games, `simulCount` for games whose plays the
  // screen reports. `autoPlayCount` is the one that applies now, or 0 if the user plays or watches.
  int quickCount() const { return quickCount_; }
  int simulCount() const { return simulCount_; }
  int autoPlayCount() const;

 private:
  Match::PlayType playType_ = Match::PlayType::View;
  Match::PlayPart playStyle_ = Match::PlayPart::All;
  bool playQuick_ = false, isPlayQuickAD_ = false;
  int playCount_ = 0, playRoster_ = 1, passInning_ = 0, quickCount_ = 0, simulCount_ = 0;
};

}  // namespace Season
