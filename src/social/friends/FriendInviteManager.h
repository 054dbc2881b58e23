#pragma once

/// The accounts outside the game through which the user invites people.
// Partial: only what the login, the main menu and the card screens need.
class FriendInviteManager : public Singleton<FriendInviteManager> {
 public:
  void Set_FB_AccountID(std::string accountID) { fbAccountID = std::move(accountID); }

  /// Empty when the server has none on record.
  std::string fbAccountID;
};
