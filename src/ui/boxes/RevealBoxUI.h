#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/boxes/PopupUI.h"

/// A popup that reveals a change: it refuses to close meanwhile, and closes by itself once that is over.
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
