#pragma once

struct TrophyTBLData;

namespace Trophy {

/// How many of one trophy the user has, and their place in the ranking of all users who have won it.
struct TrophyRoomData {
  /// Null for an unknown id.
  const TrophyTBLData* tblData() const;
  bool isTopRank() const { return rank >= 1 && rank <= 20; }

  int UID = 0;
  /// How many the user has now, and how many they have ever won; the ranking counts the latter.
  int stackCount = 0, totalCount = 0;
  /// 0 for a user without a rank.
  int rank = 0;
};

/// One user in the ranking of a trophy.
struct TrophyRoomRankData {
  int UID = 0, rank = 0, totalCount = 0, userKey = 0;
  uint8_t division = 0;
  std::string teamName;
  /// The number of the user's baseball team.
  uint8_t teamID = 0;
  uint8_t nation = 0;
};

}  // namespace Trophy

/// How many of one trophy it takes to make a card or a badge.
struct TrophyMaterial {
  /// How many of them the user has.
  int stackCount() const;
  bool bRegister() const { return stackCount() >= value; }
  std::string ToString() const { return Format("TrophyMaterial - TrophyUID : {0}. Value : {1}.", trophyUID, value); }

  int trophyUID = 0, value = 0;
};

/// The user's trophies, which are awards, but also material for making cards and badges.
class TrophyRoomManager : public Singleton<TrophyRoomManager> {
 public:
  using Entry = Ptr<Trophy::TrophyRoomData>;

  void Initialize() { Destroy(); }
  void Destroy();

  /// Null if the user has no such trophy.
  Entry GetTrophyData(int uid) const;
  /// Returns a copy to show; all figures are 0 if the user has no such trophy.
  Trophy::TrophyRoomData Held(int uid) const;

  /// Replaces the entry of the same id.
  void AddTrophyData(const Trophy::TrophyRoomData& data);
  void AddTrophyData(int uid, int count);
  /// Adds one of each, and marks the trophy room as having news.
  void AddTrophies(std::span<const int> uids);
  /// Adds trophies, and keeps them in `lstTrophyReward` for the box that shows them.
  void AddTrophyDataForReward(int uid, int count);
  void SetTrophyInfo(int uid, int rank, int totalCount);
  /// Removes `count` trophies. If none is left, removes the entry, too.
  void RemoveTrophyData(int uid, int count);
  void RemoveTrophyData(int uid) { std::erase(lstTrophyRoomData, GetTrophyData(uid)); }

  /// Returns the id of a trophy that the user holds and can spend in place of this one: of the same kind, and at least
  /// as hard to win. 0 if there is none.
  int GetValidTrophyUID(int uid) const;
  /// Puts the easiest to win first, so that they are spent first; unknown ones come last.
  void SortTrophyRoomData();

  std::vector<Entry> lstTrophyRoomData, lstTrophyReward;
};

namespace Manage::Utility {

/// Shows or hides the notice mark that says that new trophies wait in the trophy room.
void CheckNoticeMark_Trophy(bool bActive);

}  // namespace Manage::Utility
