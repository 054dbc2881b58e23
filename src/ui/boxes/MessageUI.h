#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// In seconds: how long a toast stays if it can be read at a glance.
constexpr float kBriefly = 1.5f;

struct ToastOptions {
  /// In seconds; negative means the standard time.
  float activeTime = -1;
  bool isActiveBlock = true;
  bool isAlert = false;
  /// Called when the toast hides by itself or by a tap.
  Callback<> onEvent;
  /// Whether a tap may close it early. If not, the message box lies over it, so that the user can answer that at once.
  bool isSkip = true;
};

/// The one toast: a short text over everything, for a limited time.
class MessageUI : public UIBase {
 public:
  static inline Ref<MessageUI> main;

  static void Active(const Text& message, ToastOptions options = {});
  static void ActiveBriefly(const Text& message) { Active(message, {.activeTime = kBriefly}); }
  /// Hides the toast without its callback.
  static void Break();
  /// How many seconds a toast stays unless its `activeTime` says otherwise.
  static float StandardTime();

  void Describe(Fields& f) override;
  bool Shuts() override;

  void SetMessage(const Text& message);
  void SetActiveTime(float seconds, Callback<> onHidden, bool mayBeSkipped);
  void SetActiveBlock(bool value);
  void SetBackground(bool alert);
  void OnClickClose();

 protected:
  void OnUpdate() override;

 private:
  void Hide();

  Ref<Label> label_Message;
  Ref<Sprite> sprite_Block, sprite_Border_Normal, sprite_Border_Alert;
  bool isSkip = true;
  Callback<> onEvent;
  ExpireTimer hideTimer, skipTimer;
};
