/*
 * Runs the box for one choice: it shows the title and the current option, opens or closes the
 * list, and reports both taps and openings to its owner. When the user taps an option, the list
 * has already stored it in the player, and the box only updates its label and marker. ApplyRandom
 * has no tap behind it, so there the box stores the option itself.
 */
#include "crafting/myplayer/creation/MyPlayerCostumeBoxUI.h"

#include "app/sound/AppSound.h"
#include "crafting/myplayer/creation/MyPlayerConvertUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerCostumeBoxUI", MyPlayerCostumeBoxUI)

namespace Convert = MyPlayer::MyPlayerConvertUtility;

void MyPlayerCostumeBoxUI::Describe(Fields& f) {
  FIELDS(type, label_Title, label_Desc, go_Open, myPlayerItemListUI);
  METHOD(OnClickOpenItemList);
}

void MyPlayerCostumeBoxUI::ApplyRandom() {
  OnClose();
  ShowTitle();
  int index = Convert::RandomIndex(type);
  // Has to come before GetApplyString, which can read the stored option back from the player.
  Convert::FindData(type, index);
  SetDescLabel(Convert::GetApplyString(type, index));
}

void MyPlayerCostumeBoxUI::ShowTitle() {
  constexpr StringId kMainPosition{940534};
  UIUtil::SetLabel(label_Title,
                   type == MyCostumeType::POSITION_OPTION ? kMainPosition : Convert::GetTitleLabelString(type));
}

void MyPlayerCostumeBoxUI::SetDescLabel(StringId name) {
  constexpr StringId kRandom{940533};
  UIUtil::SetLabel(label_Desc, name.value < 0 ? kRandom : name);
}

void MyPlayerCostumeBoxUI::OnClickOpenItemList() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  myPlayerItemListUI->Apply(type);
  myPlayerItemListUI->onClickItem = {this, [this](StringId name) {
                                       SetDescLabel(name);
                                       // Some types close the list after a tap and others leave it
                                       // open, so the marker follows the list's actual state.
                                       UIUtil::SetActive(go_Open, myPlayerItemListUI->isActive());
                                       onClickItem(type);
                                     }};
  // Apply has just toggled the list, so its state is read only now. A second tap on an open box
  // gives false, here and for the owner.
  UIUtil::SetActive(go_Open, myPlayerItemListUI->isActive());
  onClickOpenItemList(type, myPlayerItemListUI->isActive());
}

// Doesn't call onClickOpenItemList, so an owner can close boxes in answer to that callback without
// being called again.
void MyPlayerCostumeBoxUI::OnClose() {
  myPlayerItemListUI->OnClose();
  UIUtil::SetActive(go_Open, false);
}
