#pragma once

class PlayerBase;
struct SeasonMissionData;

namespace Season {

/// A mission of the season with those who have achieved it.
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

/// Who has achieved which mission of the season, and what the last game has added.
class MissionManager {
 public:
  void Clear() { *this = {}; }
  /// False until the server has been asked for the list.
  bool isValid() const { return isBuilt; }

  void NewMissionClear() { lstClear.clear(); }
  /// False for an unknown mission.
  bool AddMissionClear(int uID, Ptr<PlayerBase> player);
  /// Every mission of the table, without achievers; false when there is none.
  bool BuildMissionInfo();
  /// Moves the clears into the list; false, with nothing changed, without list or clears.
  bool ApplyMissionInfo();
  const MissionInfo* GetMissionInfo(int uID) const;

  std::vector<MissionInfo> lstInfo;
  std::vector<MissionClear> lstClear;

 private:
  bool isBuilt = false;
};

}  // namespace Season
