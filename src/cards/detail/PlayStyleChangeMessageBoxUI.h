#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class Sprite;

/// Reveals a card's new play style beside the old one, and closes by itself.
class PlayStyleChangeMessageBoxUI : public UIBase {
 public:
  static Ref<PlayStyleChangeMessageBoxUI> Open(PlayStyle newPlayStyle, PlayStyle prevPlayStyle);

  void Describe(Fields& f) override;
  void Init() override { SetAniState(false); }
  bool Shuts() override;

 protected:
  void OnUpdate() override;

 private:
  void Apply(PlayStyle newPlayStyle, PlayStyle prevPlayStyle);
  void SetAniState(bool isActive);
  void OnClose();

  Ref<Object> animation;
  Ref<Sprite> sprite_Prev, sprite_Next;
  /// While the reveal runs the box does not close.
  bool isActiveAni = false;
  ExpireTimer timer;
};
