#pragma once

/// Friends, requests sent, requests received, and users whom the server recommends.
GAME_ENUM(FriendType, int, Accept, Request, Respond, Recommend, Max)
GAME_ENUM(FriendSortType, int, Added, Login)

/// One user in one of the friend lists.
struct FriendData {
  /// The oldest friendship first.
  static int CompareByAdded(const FriendData& left, const FriendData& right);
  /// Who is there first, then who was there last.
  static int CompareByLogin(const FriendData& left, const FriendData& right);

  /// Counts the friendships; only friends have one.
  int regIndex = 0;
  int friendTeamNo = 0;
  /// The user's key.
  int friendIndex = 0;
  uint8_t friendDivision = 0;
  std::string friendName;
  /// In hours.
  int elapsedLoginTime = 0;
  /// Whether he can be sent a gift now, and whether one of his waits.
  bool isSendOK = false, isRecvOK = false;
  bool isOnline = false;
  int nation = 0;
  /// Below 1 for none.
  int clubKey = 0;
};
