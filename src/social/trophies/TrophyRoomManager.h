#pragma once

struct TrophyTBLData;

namespace Trophy {

/// The user's trophies of one id.
struct TrophyRoomData {
  /// Null for an unknown id.
  const TrophyTBLData* tblData() const;
  bool isTopRank() const { return rank >= 1 && rank <= 20; }

  int UID = 0;
  /// Held now, and ever won; the ranking goes by the latter.
  int stackCount = 0, totalCount = 0;
  /// 0 for none.
  int rank = 0;
};

/// One user in the ranking of a trophy.
struct TrophyRoomRankData {
  int UID = 0, rank = 0, totalCount = 0, userKey = 0;
  uint8_t division = 0;
  std::string teamName;
  /// His club's number.
  uint8_t teamID = 0;
  uint8_t nation = 0;
};

}  // namespace Trophy

/// The trophies that a recipe asks for.
struct TrophyMaterial {
  /// How many the user holds.
  int stackCount() const;
  bool bRegister() const { return stackCount() >= value; }
  std::string ToString() const { return Format("TrophyMaterial - TrophyUID : {0}. Value : {1}.", trophyUID, value); }

  int trophyUID = 0, value = 0;
};

/// The user's trophies, which are both awards and material.
class TrophyRoomManager : public Singleton<TrophyRoomManager> {
 public:
  using Entry = Ptr<Trophy::TrophyRoomData>;

  void Initialize() { Destroy(); }
  void Destroy();

  /// Empty when the user has none.
  Entry GetTrophyData(int uid) const;
  /// The same to show: all zero when he has none.
  Trophy::TrophyRoomData Held(int uid) const;

  /// Replaces the entry of the same id.
  void AddTrophyData(const Trophy::TrophyRoomData& data);
  void AddTrophyData(int uid, int count);
  /// One of each; also sets the trophy room's mark.
  void AddTrophies(std::span<const int> uids);
  /// Also keeps it for the reward box.
  void AddTrophyDataForReward(int uid, int count);
  void SetTrophyInfo(int uid, int rank, int totalCount);
  /// The entry goes with its last trophy.
  void RemoveTrophyData(int uid, int count);
  void RemoveTrophyData(int uid) { std::erase(lstTrophyRoomData, GetTrophyData(uid)); }

  /// The first trophy held that may stand in for this one: of its kind, and no easier to win. 0 for none.
  int GetValidTrophyUID(int uid) const;
  /// The easiest first, so that they are spent first; unknown ones last.
  void SortTrophyRoomData();
  /// Shows, once, what the last awarding has brought.
  void OpenTrophyResultBox();

  std::vector<Entry> lstTrophyRoomData, lstTrophyReward;
};
