/*
 * Offers the cards that fit a slot and reports the one the user confirms. Apply fetches them from
 * the material, picks the single or the list view and records that in registerCount, which
 * OnClickRegister later uses to decide where to read the chosen id.
 */
#include "team/recipes/LegendPossibleRegisterGroupUI.h"

#include "cards/recipes/PlayerMaterial.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recipes/LegendPlayerRegisterItemUI.h"
#include "team/recipes/LegendPlayerRegisterPossibleUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/LegendPossibleRegisterGroupUI", LegendPossibleRegisterGroupUI)

void LegendPossibleRegisterGroupUI::Describe(Fields& f) {
  FIELDS(label_Desc, registerPossibleUI, singlePossibleUI, go_PossibleBtnGroup, go_InRosterBtnGroup, button_OK);
  METHOD(OnClickRegister);
  // These lambdas look up the callbacks at the time of the tap, so the owner may set them after
  // Describe has run.
  f("OnClickCancel", this, [this] { onClickCancel(); });
  f("OnClickGetPlayer", this, [this] { onClickGetPlayer(); });
  f("OnClickGoTeamManagement", this, [this] { onClickGoTeamManagement(); });
}

void LegendPossibleRegisterGroupUI::Init() {
  // Without this the list's cells would have no fill callback.
  registerPossibleUI->Init();
  registerPossibleUI->onSelect = {this, [this](bool isAny) { button_OK->SetEnabled(isAny); }};
}

void LegendPossibleRegisterGroupUI::Apply(const PlayerMaterial& material) {
  constexpr StringId kAllInRosters{940031}, kIsUsedUp{940030};
  CardList cards = material.GetRegisterPossibleList();
  // One card outside the rosters is enough to make this false; an empty list makes it true.
  bool isRoster = std::ranges::all_of(cards, [](const auto& card) { return card->IsIncludeToRoster(); });
  go_InRosterBtnGroup->SetActive(isRoster);
  go_PossibleBtnGroup->SetActive(!isRoster);
  UIUtil::SetLabel(label_Desc, isRoster ? kAllInRosters : kIsUsedUp);

  bool isSingle = cards.size() == 1;
  registerCount = isSingle ? RegisterCount::Single : RegisterCount::MoreThanOne;
  singlePossibleUI->SetActive(isSingle);
  registerPossibleUI->SetActive(!isSingle);
  // A single card counts as chosen from the start. In a list nothing is chosen yet, so the button
  // waits for onSelect.
  button_OK->SetEnabled(isSingle);
  isSingle ? singlePossibleUI->Apply(cards.front()) : registerPossibleUI->Apply(std::move(cards));
}

void LegendPossibleRegisterGroupUI::OnClickRegister() {
  constexpr StringId kNoneSelected{823005};
  if (registerCount == RegisterCount::None) return MessageUI::Active(kNoneSelected);
  if (registerCount == RegisterCount::MoreThanOne) return onClickRegister(registerPossibleUI->selectPlayerUID());
  // A card from the list passed CheckSpare when it was tapped. The single card is chosen without a
  // tap, so it is checked here.
  if (singlePossibleUI->CheckSpare()) onClickRegister(singlePossibleUI->uniqueID());
}
