#pragma once

/// Friends, requests sent, requests received, and users whom the server recommends.
GAME_ENUM(FriendType, int, Accept, Request, Respond, Recommend, Max)

/// One user in one of the friend lists.
// Partial: only what the login, the main menu and the card screens need.
struct FriendData {
  int regIndex = 0, friendTeamNo = 0;
  /// The user's key.
  int friendIndex = 0;
  uint8_t friendDivision = 0;
  std::string friendName;
  /// In hours.
  int elapsedLoginTime = 0;
  bool isSendOK = false, isRecvOK = false, isOnline = false;
  int nation = 0, clubKey = 0;
};
