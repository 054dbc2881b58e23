#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/boxes/PopupUI.h"

/// A popup that reveals a change by an animation: it refuses to close while that plays, and closes by itself
/// afterwards.
class RevealBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Init() override { SetAniState(false); }
  void OnClose() override;

 protected:
  void Reveal();
  void OnUpdate() override;

 private:
  void SetAniState(bool isActive);

  Ref<Object> animation;
  bool isActiveAni = false;
  ExpireTimer timer;
};
