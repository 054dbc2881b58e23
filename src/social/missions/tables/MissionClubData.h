#pragma once

class Row;

/// A daily or weekly mission of a club.
// Partial: only what the login, the main menu and the card screens need.
struct MissionClubData {
  /// From twelve cells that start at `first`.
  static MissionClubData Read(const Row& row, int first);

  int group, uID;
  StringId name, text;
  int type, condition, expUID, expCount, rewardUID, rewardCount, scene, subScene;
};
