#include "team/recruit/pieces/trade/PlayerPieceInsertBoxUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/pieces/PieceMessages.h"
#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "team/recruit/pieces/widgets/PlayerHavePieceUI.h"
#include "team/recruit/pieces/widgets/PlayerPieceChangeUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("PlayerRecruit/PlayerPieceInsertBoxUI", PlayerPieceInsertBoxUI)

void PlayerPieceInsertBoxUI::Open(int selectUID) {
  auto box =
      MainUI::ActiveUI<PlayerPieceInsertBoxUI>(UI::PlayerPieceInsertBoxUI, "PlayerRecruit/PlayerPieceInsertBoxUI");
  if (box) box->Apply(selectUID);
}

void PlayerPieceInsertBoxUI::CloseBox() {
  if (MainUI::IsActiveUI(UI::PlayerPieceInsertBoxUI))
    MainUI::GetUI<PlayerPieceInsertBoxUI>(UI::PlayerPieceInsertBoxUI)->SetActive(false);
}

void PlayerPieceInsertBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(playerPieceItem, playerPieceChangeUI, btn_Ok);
  METHOD(OnOk);
}

void PlayerPieceInsertBoxUI::Apply(int target) {
  selectUID = target;
  const ManageDismantleExchangeData* row = ManageDismantleExchangeTBL::GetData(target);
  PieceCounts inserted = PlayerPieceManager::Inst().GetPieceData(target),
              needed = row ? row->pieceNeedCount : PieceCounts();
  for (int i = 0; i < kPieceGrades; ++i) {
    auto grade = PieceGrade(i);
    int owned = PlayerPieceUtility::GetPlayerPieceCount(grade);
    playerPieceItem[i]->Apply(grade, owned);
    playerPieceChangeUI[i]->changeUseCount = {this, &PlayerPieceInsertBoxUI::ChangeUseCount};
    playerPieceChangeUI[i]->Apply(grade, inserted[i], needed[i], owned);
  }
}

void PlayerPieceInsertBoxUI::ChangeUseCount(PieceGrade grade, int count) {
  At(selectChangeCount, grade) = count;
  At(playerPieceItem, grade)->SetChangeCount(count);
  btn_Ok->SetEnabled(selectChangeCount != PieceCounts());
}

void PlayerPieceInsertBoxUI::OnOk() {
  PopupUI::OnOk();
  Net::GProtocol::OnSend_R_TEAMCARD_DISMANTLE_INSERT(selectUID, selectChangeCount);
}
