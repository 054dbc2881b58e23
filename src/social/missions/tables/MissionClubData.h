#pragma once

class Row;

/// A daily or weekly mission of a club.
struct MissionClubData {
  /// From twelve cells that start at `first`.
  static MissionClubData Read(const Row& row, int first);

  int group, uID;
  StringId name, text;
  int type, condition, expUID, expCount, rewardUID, rewardCount, scene, subScene;
};
