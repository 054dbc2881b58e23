#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;

/// Waits for the answer of a friend who was invited to a match, and gives up after half a minute.
class FriendMatchInviteBoxUI : public UIBase {
 public:
  static void Open(const std::string& name, Callback<> onCancel);
  /// Closes the box without calling `onCancel`.
  static void Close();

  static constexpr float kPatience = 30;

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void OnUpdate() override;
  void ShowTime();
  void OnCancel();

  Ref<Label> label_timer, label_invite;
  Ref<ProgressBar> slier_timer;
  Callback<> onCancel;
  float InviteTime = kPatience;
};
