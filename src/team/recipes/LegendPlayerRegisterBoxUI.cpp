/*
 * Lets the user fill one material slot of a recipe with a player card, or shows where to get one.
 * Open() stores the callback and calls Apply(), which keeps the material and picks one of three
 * panels: cards that can be registered, one fixed player who is missing, or a condition that no
 * card meets. The buttons close the box first and then either report the chosen card to the
 * callback or move to another screen.
 */
#include "team/recipes/LegendPlayerRegisterBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/FrontCardItem.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "team/recipes/LegendPossibleRegisterGroupUI.h"
#include "team/recipes/MaterialPlayerConditionRegisterUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/LegendPlayerRegisterBoxUI", LegendPlayerRegisterBoxUI)

static constexpr StringId kGetPlayers{940025}, kShop{925257}, kNotOwned{940029}, kNotForSale{940683};

void LegendPlayerRegisterBoxUI::Open(const PlayerMaterial& material, Callback<const PlayerMaterial&> onClickRegister) {
  auto box =
      MainUI::ActiveUI<LegendPlayerRegisterBoxUI>(UI::LegendPlayerRegisterBoxUI, "Legend/LegendPlayerRegisterBoxUI");
  // If the box can't be opened, the callback is dropped without being called.
  if (!box) return;
  box->onClickRegister = std::move(onClickRegister);
  box->Apply(material);
}

void LegendPlayerRegisterBoxUI::FixRegisterUI::Describe(Fields& f) {
  FIELDS(go_FixRegsterGroup, frontCardUI, label_Desc);
}

void LegendPlayerRegisterBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(registerPossibleGroupUI, fixRegisterUI, conditionRegisterUI, go_ButtonGetPlayer, label_ButtonName);
  METHOD(OnClickGetPlayer);
}

void LegendPlayerRegisterBoxUI::Init() {
  // The group has its own buttons, and they all end in this box's handlers, so closing and moving
  // on work the same from either panel.
  LegendPossibleRegisterGroupUI& group = *registerPossibleGroupUI;
  group.Init();
  group.onClickCancel = {this, &LegendPlayerRegisterBoxUI::OnClose};
  group.onClickRegister = {this, &LegendPlayerRegisterBoxUI::OnClickRegister};
  group.onClickGetPlayer = {this, &LegendPlayerRegisterBoxUI::OnClickGetPlayer};
  group.onClickGoTeamManagement = {this, &LegendPlayerRegisterBoxUI::OnClickGoTeamManagement};
}

void LegendPlayerRegisterBoxUI::Apply(const PlayerMaterial& material) {
  // Stored before anything else, because isUntradeable() and the click handlers read this copy and
  // not the parameter.
  playerMaterial = material;
  bool isPossible = material.registerState() == PlayerMaterial::RegisterState::Possible;
  // Exactly one panel is active: a possible registration wins, and otherwise isFixed() chooses
  // between the other two. The box's own button to get players goes with those two only.
  registerPossibleGroupUI->SetActive(isPossible);
  fixRegisterUI.go_FixRegsterGroup->SetActive(!isPossible && isFixed());
  conditionRegisterUI->SetActive(!isPossible && !isFixed());
  go_ButtonGetPlayer->SetActive(!isPossible);
  if (isPossible) return registerPossibleGroupUI->Apply(material);
  UIUtil::SetLabel(label_ButtonName, isUntradeable() ? kShop : kGetPlayers);
  if (!isFixed()) return conditionRegisterUI->Apply(material);
  UIUtil::SetLabel(fixRegisterUI.label_Desc, isUntradeable() ? kNotForSale : kNotOwned);
  if (Ptr<PlayerBase> card = material.BuildCard()) fixRegisterUI.frontCardUI->Apply(card);
}

bool LegendPlayerRegisterBoxUI::isUntradeable() const {
  // A material without a fixed player counts as tradeable, and so does a player who is not in the
  // table.
  const PlayerData* player = isFixed() ? PlayerTBL::GetData(playerMaterial.data.playerID) : nullptr;
  return player && Manage::Utility::GetNonMarketRegister(*player);
}

void LegendPlayerRegisterBoxUI::OnClickRegister(int playerUID) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  // The members are still read after OnClose(), here and in the handlers below, so closing must
  // leave them intact.
  playerMaterial.playerUID = playerUID;
  onClickRegister(playerMaterial);
}

void LegendPlayerRegisterBoxUI::OnClickGetPlayer() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  // A player who can't be on the market is looked for in the shop. Otherwise a fixed player opens
  // the auction at his ID, and a condition leads to a general screen.
  if (isUntradeable()) return ShopPopUp::Open(GoodsCategory::Hot);
  isFixed() ? Auction::App::Utility::OnAuctonMove(playerMaterial.data.playerID) : AppMove::Action(210, 1);
}

void LegendPlayerRegisterBoxUI::OnClickGoTeamManagement() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  isFixed() ? TeamManage::App::Utility::OnRosterMove() : AppMove::Action(200, 0);
}
