#pragma once

namespace Season {

/// Each game of the user has a mission, such as two hits by one player. Holds the missions of the next game and of the
/// last one.
struct MatchMission {
  struct Info {
    bool isValid() const { return uID > 0; }

    int uID = 0, level = 0, goals = 0, playerID = 0, currCount = 0, comboCount = 0;
    bool isAwakening = false;
  };

  void ApplyMission(const Info& mission, int combo) { *this = {combo, mission, playMission}; }
  void ApplyMission(const Info& mission) { ApplyMission(mission, mission.comboCount); }
  void Clear() { *this = {}; }
  bool isSucceeded() const { return comboCount > 0; }

  /// Missions fulfilled in a row.
  int comboCount = 0;
  Info playMission, prevMission;
};

}  // namespace Season
