#include "team/recruit/pieces/dismantle/PlayerPieceDismantleBoxUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/PlayerPieceDismantleBoxUI", PlayerPieceDismantleBoxUI)

void PlayerPieceDismantleBoxUI::Open(const PieceCounts& piece, StringId title, const Text& text) {
  auto box = MainUI::ActiveUI<PlayerPieceDismantleBoxUI>(UI::PlayerPieceDismantleBoxUI,
                                                         "PlayerRecruit/PlayerPieceDismantleBoxUI");
  if (!box) return;
  box->boxBaseFrameUI->SetTitleString(title);
  UIUtil::SetLabel(box->label_Desc, text);
  for (int grade = 0; grade < kPieceGrades; ++grade) box->go_Item[grade]->Apply(PieceGrade(grade), piece[grade]);
}

void PlayerPieceDismantleBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(boxBaseFrameUI, go_Item, label_Desc);
  METHOD(OnOk);
}
