#include "team/recruit/pieces/dismantle/PlayerPieceTradeUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/widgets/TargetSlotUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/pieces/PieceMessages.h"
#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/dismantle/PlayerPieceExchangeBoxExUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(PlayerPieceTradeUI)

void PlayerPieceTradeUI::Describe(Fields& f) {
  FIELDS(targetSlotUI, go_Item, go_Event, label_Event);
  METHOD(OnClickOk);
  METHOD(OnClickRelease);
}

void PlayerPieceTradeUI::Init() {
  // Here the button only leads back to the list, so it looks less important than usual.
  targetSlotUI->btn_Select->SetNormalSprite("button_secondary");
}

void PlayerPieceTradeUI::Apply(int uniqueID) {
  constexpr int kEventBonus = 928027;
  for (const auto& pieces : go_Item) pieces->SetActive(false);
  selectUID = uniqueID;
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID);
  targetSlotUI->SelectTarget(card);
  if (!card) return;
  SetPieceItem(*card);
  int bonus = Net::EVENT_INFO::pieceAddRate;
  go_Event->SetActive(bonus > 0);
  UIUtil::SetLabel(label_Event, Manage::Utility::GetStringFormat(kEventBonus, bonus));
}

void PlayerPieceTradeUI::SetPieceItem(const PlayerBase& card) {
  const ManageDismantleData* yields = ManageDismantleTBL::GetDismantleData(card);
  if (!yields) return;
  for (int grade = 0; grade < kPieceGrades; ++grade) {
    const auto& yield = yields->dismantlePD[grade];
    go_Item[grade]->SetActive(true);
    go_Item[grade]->Apply(PieceGrade(grade), yield.minPayment, yield.maxPayment, Net::EVENT_INFO::pieceAddRate);
  }
}

void PlayerPieceTradeUI::OnClickOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PlayerPieceExchangeBoxExUI::Open(CardManager::Inst().FindCard(selectUID),
                                   &Net::GProtocol::OnSend_R_TEAMCARD_DISMANTLE);
}

void PlayerPieceTradeUI::OnClickRelease() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRelease();
}
