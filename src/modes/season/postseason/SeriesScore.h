#pragma once

#include "modes/season/postseason/PostSeasonSchedule.h"

namespace Season {

/// The sides of a series in the order in which its score is read: the user's comes first.
struct SeriesScore {
  explicit SeriesScore(const PostSeasonSchedule& series)
      : own(series.secondTeam.isUserTeam ? series.secondTeam : series.firstTeam),
        other(series.secondTeam.isUserTeam ? series.firstTeam : series.secondTeam) {}

  const PostSeasonSchedule::TEAM &own, &other;
};

}  // namespace Season
