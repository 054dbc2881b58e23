#pragma once

class PlayerBase;
struct SeasonMissionData;

namespace Season {

/// One of the season's missions, such as a number of home runs in one game, with the players who have achieved it.
struct MissionInfo {
  int uID() const;
  int group() const;

  Ptr<const SeasonMissionData> data;
  std::vector<Ptr<PlayerBase>> players;
};

/// One achievement as the server reports it.
struct MissionClear {
  int uID() const;
  int group() const;

  Ptr<const SeasonMissionData> data;
  Ptr<PlayerBase> player;
};

/// The missions of the season with the players who have achieved them, and what the last game has added.
class MissionManager {
 public:
  void Clear() { *this = {}; }
  /// False until the server has sent the list.
  bool isValid() const { return isBuilt; }

  void NewMissionClear() { lstClear.clear(); }
  /// Notes an achievement of the last game; false for an unknown mission.
  bool AddMissionClear(int uID, Ptr<PlayerBase> player);
  /// Lists every mission of the table, without players; false if there is none.
  bool BuildMissionInfo();
  /// Moves the last game's achievements into the list; false, with nothing changed, if there are none or the list is
  /// missing.
  bool ApplyMissionInfo();
  const MissionInfo* GetMissionInfo(int uID) const;

  std::vector<MissionInfo> lstInfo;
  std::vector<MissionClear> lstClear;

 private:
  bool isBuilt = false;
};

}  // namespace Season
