#pragma once

namespace Trophy {

/// The user's trophies of one id.
struct TrophyRoomData {
  int UID = 0;
  /// Held now, and ever won.
  int stackCount = 0, totalCount = 0;
  int rank = 0;
};

}  // namespace Trophy

/// The user's trophies.
// Partial: only what the login, the main menu and the card screens need.
class TrophyRoomManager : public Singleton<TrophyRoomManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { lstTrophyRoomData.Clear(); }

  /// Replaces the entry of the same id.
  void AddTrophyData(const Trophy::TrophyRoomData& data) { lstTrophyRoomData.Set(data.UID, data); }
  const Trophy::TrophyRoomData* GetTrophyData(int uid) const { return lstTrophyRoomData.Find(uid); }

  Map<int, Trophy::TrophyRoomData> lstTrophyRoomData;
};
