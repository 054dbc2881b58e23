#pragma once

#include "team/recruit/pieces/PieceGrade.h"
#include "ui/boxes/PopupUI.h"

class Button;
class PlayerHavePieceUI;
class PlayerPieceChangeUI;

/// Asks how many pieces of each grade the user puts in for a reward of the piece trade.
class PlayerPieceInsertBoxUI : public PopupUI {
 public:
  static void Open(int selectUID);
  static void CloseBox();

  void Describe(Fields& f) override;

 private:
  void Apply(int target);
  void ChangeUseCount(PieceGrade grade, int count);
  void OnOk() override;

  std::array<Ref<PlayerHavePieceUI>, kPieceGrades> playerPieceItem;
  std::array<Ref<PlayerPieceChangeUI>, kPieceGrades> playerPieceChangeUI;
  Ref<Button> btn_Ok;
  int selectUID = 0;
  PieceCounts selectChangeCount{};
};
