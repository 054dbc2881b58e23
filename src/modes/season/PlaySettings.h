#pragma once

#include "match/core/PlayType.h"

namespace Season {

/// How the user likes to play the season's games; kept on the device.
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
  /// The quick game is paid for with an advert instead of a ticket.
  bool isPlayQuickAD() const { return isPlayQuickAD_; }
  int playCount() const { return playCount_; }
  int playRoster() const { return playRoster_; }
  /// The inning from which the user plays; the earlier ones run as a relay.
  int passInning() const { return passInning_; }
  // How many games in a row automatic play runs: as quick games, as relays, and by the current play type.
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
