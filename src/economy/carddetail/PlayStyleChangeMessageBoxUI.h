#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/RevealBoxUI.h"

class Sprite;

/// Reveals a card's new play style beside the old one, and closes by itself.
class PlayStyleChangeMessageBoxUI : public RevealBoxUI {
 public:
  static Ref<PlayStyleChangeMessageBoxUI> Open(PlayStyle newPlayStyle, PlayStyle prevPlayStyle);

  void Describe(Fields& f) override;

 private:
  void Apply(PlayStyle newPlayStyle, PlayStyle prevPlayStyle);

  Ref<Sprite> sprite_Prev, sprite_Next;
};
