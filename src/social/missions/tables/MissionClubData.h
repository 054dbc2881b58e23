#pragma once

class Row;

/// A daily or weekly mission of a club.
struct MissionClubData {
  /// Reads twelve cells, from `first` on.
  static MissionClubData Read(const Row& row, int first);

  int group, uID;
  StringId name, text;
  int type, condition, expUID, expCount, rewardUID, rewardCount, scene, subScene;
};
