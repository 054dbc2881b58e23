#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/missions/MissionState.h"

struct MissionClubData;

namespace Club {

/// One mission of the user in his club, or of the whole club.
struct MissionData {
  /// The table's row for its id; false for an unknown one.
  bool Setting();
  bool isRecv() const { return btRecv == 1; }
  /// What was received counts only when the goal is reached.
  MissionState state() const;

  int uID = 0;
  int condition = 0;
  uint8_t btRecv = 0;
  Ptr<const MissionClubData> data;
};

/// The club's missions of the day and of the week.
struct Mission {
  NESTED_ENUM(ClubMissionType, int, Daily, Weekly, Max)
  using List = std::vector<MissionData>;

  const List& GetMissionList(ClubMissionType type) const {
    return type == ClubMissionType::Daily ? lstDailyMission : lstWeeklyMisiion;
  }
  /// Those whose rewards wait.
  std::vector<int> GetClearReward(ClubMissionType type) const;

  // Unknown missions are left out.
  void SetDaily(List missions) { lstDailyMission = Sorted(std::move(missions)); }
  void SetWeekly(List missions) { lstWeeklyMisiion = Sorted(std::move(missions)); }

  /// Until the missions begin anew.
  ExpireTimer dayTimer, weeklyTimer;

 private:
  /// What can be claimed first, what is done last.
  static List Sorted(List missions);

  List lstDailyMission, lstWeeklyMisiion;
};

}  // namespace Club
