#include "team/recruit/pieces/dismantle/PlayerPieceExchangeBoxExUI.h"

#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"

TEMPLATE("PlayerRecruit/PlayerPieceExchangeBoxExUI", PlayerPieceExchangeBoxExUI)

void PlayerPieceExchangeBoxExUI::Open(const Ptr<PlayerBase>& pb, Callback<int> onClickOk) {
  if (!pb) return;
  auto box = MainUI::ActiveUI<PlayerPieceExchangeBoxExUI>(UI::PlayerPieceExchangeBoxExUI,
                                                          "PlayerRecruit/PlayerPieceExchangeBoxExUI");
  box->selectPb = pb;
  box->onClickOk = std::move(onClickOk);
  box->playerBaseUI->Apply(pb);
}

void PlayerPieceExchangeBoxExUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(playerBaseUI);
  METHOD(OnOk);
}

void PlayerPieceExchangeBoxExUI::OnOk() {
  PopupUI::OnOk();
  onClickOk(selectPb->uniqueID);
}
