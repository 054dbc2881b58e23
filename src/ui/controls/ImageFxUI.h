#pragma once

#include "ui/screens/UIBase.h"

/// A layer in front of all other screens. It shows one effect for a time, and then calls back.
class ImageFxUI : public UIBase {
 public:
  static inline Ref<ImageFxUI> main;

  static Ref<Object> Create(int depth);
  /// If the time is negative, the effect lasts as long as a toast. An effect that is still shown is ended first, and
  /// its `onEvent` called.
  static bool Active(const UIResc& rcImageFx, float activeTime = -1, Callback<> onEvent = {});
  static void Break();

  bool Shuts() override { return true; }

  bool SetImageFx(const UIResc& rcImageFx);
  void SetActiveTime(float seconds, Callback<> onEnd);
  void OnBreak();

 private:
  Ref<Object> goImageFx;
  Callback<> onEvent;
};
