#include "crafting/materials/LegendPlayerRegisterBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/widgets/FrontCardItem.h"
#include "crafting/materials/LegendPossibleRegisterGroupUI.h"
#include "crafting/materials/MaterialPlayerConditionRegisterUI.h"
#include "economy/market/AuctionAppUtility.h"
#include "engine/scene/FieldList.h"
#include "shell/AppMove.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Legend/LegendPlayerRegisterBoxUI", LegendPlayerRegisterBoxUI)

void LegendPlayerRegisterBoxUI::Open(const PlayerMaterial& material, Callback<const PlayerMaterial&> onClickRegister) {
  auto box =
      MainUI::ActiveUI<LegendPlayerRegisterBoxUI>(UI::LegendPlayerRegisterBoxUI, "Legend/LegendPlayerRegisterBoxUI");
  if (!box) return;
  box->onClickRegister = std::move(onClickRegister);
  box->Apply(material);
}

void LegendPlayerRegisterBoxUI::FixRegisterUI::Describe(Fields& f) { FIELDS(go_FixRegsterGroup, frontCardUI); }

void LegendPlayerRegisterBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(registerPossibleGroupUI, fixRegisterUI, conditionRegisterUI, go_ButtonGetPlayer);
  METHOD(OnClickGetPlayer);
}

void LegendPlayerRegisterBoxUI::Init() {
  LegendPossibleRegisterGroupUI& group = *registerPossibleGroupUI;
  group.Init();
  group.onClickCancel = {this, &LegendPlayerRegisterBoxUI::OnClose};
  group.onClickRegister = {this, &LegendPlayerRegisterBoxUI::OnClickRegister};
  group.onClickGetPlayer = {this, &LegendPlayerRegisterBoxUI::OnClickGetPlayer};
  group.onClickGoTeamManagement = {this, &LegendPlayerRegisterBoxUI::OnClickGoTeamManagement};
}

void LegendPlayerRegisterBoxUI::Apply(const PlayerMaterial& material) {
  playerMaterial = material;
  bool isPossible = material.registerState() == PlayerMaterial::RegisterState::Possible;
  registerPossibleGroupUI->SetActive(isPossible);
  fixRegisterUI.go_FixRegsterGroup->SetActive(!isPossible && isFixed());
  conditionRegisterUI->SetActive(!isPossible && !isFixed());
  go_ButtonGetPlayer->SetActive(!isPossible);
  if (isPossible) return registerPossibleGroupUI->Apply(material);
  if (!isFixed()) return conditionRegisterUI->Apply(material);
  if (Ptr<PlayerBase> card = material.BuildCard()) fixRegisterUI.frontCardUI->Apply(card);
}

void LegendPlayerRegisterBoxUI::OnClickRegister(int playerUID) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  playerMaterial.playerUID = playerUID;
  onClickRegister(playerMaterial);
}

void LegendPlayerRegisterBoxUI::OnClickGetPlayer() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  isFixed() ? Auction::App::Utility::OnAuctonMove(playerMaterial.data.playerID) : AppMove::Action(210, 1);
}

void LegendPlayerRegisterBoxUI::OnClickGoTeamManagement() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  isFixed() ? TeamManage::App::Utility::OnRosterMove() : AppMove::Action(200, 0);
}
