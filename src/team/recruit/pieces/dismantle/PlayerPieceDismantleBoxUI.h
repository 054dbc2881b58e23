#pragma once

#include "team/recruit/pieces/widgets/PlayerPieceItemUI.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;

/// Shows the pieces that the user has got for taking a card apart, or those that they have just put towards a reward in
/// the piece trade.
class PlayerPieceDismantleBoxUI : public PopupUI {
 public:
  static void Open(const PieceCounts& piece, StringId title, const Text& text);

  void Describe(Fields& f) override;

 private:
  Ref<BaseFrameUI> boxBaseFrameUI;
  std::array<Ref<PlayerPieceItemUI>, kPieceGrades> go_Item;
  Ref<Label> label_Desc;
};
