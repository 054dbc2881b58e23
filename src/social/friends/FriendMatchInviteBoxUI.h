#pragma once

/// Waits for the answer of a friend who was invited to a match.
class FriendMatchInviteBoxUI {
 public:
  static void Open(const std::string& name, Callback<> onCancel);
  /// Without calling `onCancel`.
  static void Close();
};
