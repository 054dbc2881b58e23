#pragma once

#include "cards/PlayerName.h"
#include "cards/PlayerPitchStat.h"

/// A row of `PlayerTBL`: a player as he was in one season, on one kind of card. All cards of that player, season and
/// kind share the row.
struct PlayerData {
  int playerID = 0;
  /// Identifies the person, who can have several rows.
  int playerNO = 0;
  int kind = 0, subKind = 0, year = 0, teamNo = 0, teamID = 0;
  PlayerName nameData, fullNameData, firstNameData, lastNameData;
  int backNO = 0;
  PlayerPosition mainPosition = PlayerPosition::DH;
  PlayerHand hand = PlayerHand::RTRH;
  PlayerPitcherHand handPitch = PlayerPitcherHand::R_Over;
  int human = 0;
  /// In the order of `PlayerStatBatter`.
  std::array<int, 7> batterStat{};
  /// In the order of `PlayerStatPitcher`.
  std::array<int, 3> pitcherStat{};
  PitchSlots pitchStat{};
  int hitParamID = 0, age = 0, foreigner = 0;
  std::string blood, school;
  std::array<float, 19> baseRecord{};
  int partsID = 0, positionID = 0, statSpecialID = 0, reportBatterID = 0, reportPitcherID = 0;
  std::string cheerSong, playerPhoto, monthly;
  int liveOverall = 0;
  /// Despite its name, 0 if the player is retired, and any other value if he is not.
  uint8_t isRetired = 0;
  /// 0 hides the row from the name search; a retired player's row is then not even loaded.
  uint8_t hideOff = 0;
  /// The sum of the player's seven base stats. For a pitcher, four of them are averages over his pitches.
  int playerStatus = 0;

  bool isPitcher() const { return IsPitcherPosition(mainPosition); }
  const std::string& name() const { return nameData.GetString(); }
  const std::string& fullName() const { return fullNameData.GetString(); }
  const std::string& firstName() const { return firstNameData.GetString(); }
  const std::string& lastName() const { return lastNameData.GetString(); }
  int32_t nameNO() const { return nameData.GetHashCode(); }
  int32_t fullNameNO() const { return fullNameData.GetHashCode(); }
  int32_t firstNameNO() const { return firstNameData.GetHashCode(); }
  int32_t lastNameNO() const { return lastNameData.GetHashCode(); }

  Ptr<PlayerData> Clone() const {
    auto copy = MakePtr<PlayerData>(*this);
    copy->playerStatus = 0;
    return copy;
  }
};
