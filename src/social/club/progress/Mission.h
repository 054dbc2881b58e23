#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/items/widgets/MissionState.h"

struct MissionClubData;

namespace Club {

/// One mission of the user in their club, or of the whole club.
struct MissionData {
  /// Finds the table's row for the mission's id; false for an unknown id.
  bool Setting();
  bool isRecv() const { return btRecv == 1; }
  /// A reward counts as received only if the goal is reached.
  MissionState state() const;

  int uID = 0;
  int condition = 0;
  uint8_t btRecv = 0;
  Ptr<const MissionClubData> data;
};

/// The user's own missions, which change daily, and the missions of the whole club, which change weekly.
struct Mission {
  NESTED_ENUM(ClubMissionType, int, Daily, Weekly, Max)
  using List = std::vector<MissionData>;

  const List& GetMissionList(ClubMissionType type) const {
    return type == ClubMissionType::Daily ? lstDailyMission : lstWeeklyMisiion;
  }
  /// Returns the ids of the missions whose reward can be claimed.
  std::vector<int> GetClearReward(ClubMissionType type) const;

  // These leave out unknown missions.
  void SetDaily(List missions) { lstDailyMission = Sorted(std::move(missions)); }
  void SetWeekly(List missions) { lstWeeklyMisiion = Sorted(std::move(missions)); }

  /// The time until the missions start over.
  ExpireTimer dayTimer, weeklyTimer;

 private:
  /// Puts the missions whose reward can be claimed first, and the completed ones last.
  static List Sorted(List missions);

  List lstDailyMission, lstWeeklyMisiion;
};

}  // namespace Club
