#pragma once

/// The accounts outside the game through which the user invites people, and how many they have invited.
class FriendInviteManager : public Singleton<FriendInviteManager> {
 public:
  /// Whether the server has the user's Facebook account on record.
  bool fbFirstLoginState() const { return !fbAccountID.empty(); }
  void Set_FB_AccountID(std::string accountID) { fbAccountID = std::move(accountID); }

  std::string fbAccountID;
  int fbInviteSuccessCnt = 0;
  /// The person whom the user last wanted to invite through the publisher's platform.
  std::string vaspAccountUID;
  int vaspDailyInviteCnt = 0, vaspTotalInviteCnt = 0;
};
