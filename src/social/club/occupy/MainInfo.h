#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/club/ClubBase.h"

namespace Club {

/// A weekly contest in which clubs play for stadiums. Here a stadium has five fields, and a club registers for one of
/// them. The game does not offer the contest at present.
struct MainInfo {
  struct ClubOccupy {
    ClubBase clubBase;
    int64_t point = 0;
    int rank = 0;
  };

  /// One week of the contest, as the user's club has played it.
  struct Occupy {
    bool isSubmit() const { return stadiumID > 0; }
    bool isFieldSubmit() const { return fieldID > 0; }
    /// Null if no club owns the stadium.
    const ClubOccupy* ownerClub() const { return lstRanking.empty() ? nullptr : &lstRanking.front(); }

    int weeklyIndex = 0;
    /// The stadium and the field for which the club has registered.
    int stadiumID = 0, fieldID = 0;
    int64_t myClubPoint = 0, myFieldPoint = 0;
    int myClubRank = 0, myFieldRank = 0;
    std::vector<ClubOccupy> lstRanking;
  };

  /// Sets `isPlaying` once the contest has begun.
  void Update() { isPlaying |= startTimer.isExpire(); }

  Occupy currOccupy, prevOccupy;
  ExpireTimer startTimer, endTimer;
  /// How many clubs have registered.
  int regStadiumCount = 0, regFieldCount = 0;
  bool isPlaying = false;
};

}  // namespace Club
