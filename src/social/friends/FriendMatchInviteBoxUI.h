#pragma once

/// Waits for the answer of a friend who was invited to a match.
// Partial: only what the login, the main menu and the card screens need.
class FriendMatchInviteBoxUI {
 public:
  static void Open(const std::string& name, Callback<> onCancel);
  /// Without calling `onCancel`.
  static void Close();
};
