/*
 * Lets the user choose one option of a type, and shows what that costs. Apply sets the item up for
 * a type and goes back to "all". A click updates the cost here and then tells the owner, who
 * stores the choice. The owner also decides when the lock is shown.
 */
#include "team/recruit/scouting/send/ScouterSendListItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/ScoutOption", ScouterSendListItem)

void ScouterSendListItem::Describe(Fields& f) {
  FIELDS(label_OptionTitle, label_Cost, sprite_Cost, tog_OptionType, tooltip, go_LockGroup);
  // The number passed on is the toggle's place in tog_OptionType, which is also the number that
  // GetScoutOptionData expects.
  f("OnClickOptionAll", this, [this] { OnClickOption(0); });
  f("OnClickOptionTog1", this, [this] { OnClickOption(1); });
  f("OnClickOptionTog2", this, [this] { OnClickOption(2); });
  f("OnClickOptionTog3", this, [this] { OnClickOption(3); });
  METHOD(OnClickLock);
}

void ScouterSendListItem::Apply(SCOUTER_OPTION_TYPE type) {
  constexpr int kFirstTitle = 931029;
  currOptionType = type;
  SetActive(ManageScoutOptionTBL::IsActiveOptionByType(type));
  // The titles' ids follow the order of the types: 931029 for the player, 931030 for the league
  // and 931031 for the division.
  UIUtil::SetLabel(label_OptionTitle, StringId{kFirstTitle + ToInt(type)});
  // Starts at 1 because toggle 0 means "all" and has no row in the table.
  for (int i = 1; i < Count(tog_OptionType); ++i) SetToggleTitle(i);
  tog_OptionType[0]->SetQuietly(true);
  // Apply always takes the lock away, so an owner who wants it has to set it afterwards.
  SetLockGroup(false);
  SetCostInfo(0);
}

void ScouterSendListItem::SetToggleTitle(int index) {
  const ManageScoutOptionData* option = ManageScoutOptionTBL::GetScoutOptionData(currOptionType, index);
  // A toggle is shown only if its row exists, is in use and has a text. A type with two rows
  // therefore hides toggle 3.
  bool isOffered = option && option->scoutOptionUseCheck && option->scoutOptionStringID.value != 0;
  UIUtil::SetActive(tog_OptionType[index], isOffered);
  if (!isOffered) return;
  UIUtil::SetLabel(tog_OptionType[index]->object().GetInChildren<Label>(), option->scoutOptionStringID);
  bool hasTip = option->scoutOptionToolTipStringID.value > 0;
  UIUtil::SetActive(tooltip[index], hasTip);
  // A place in the array may have no tooltip, so it is checked before the text is set.
  if (hasTip && tooltip[index]) tooltip[index]->SetString(option->scoutOptionToolTipStringID);
}

void ScouterSendListItem::SetCostInfo(int togIndex) {
  ScoutPrice price = ScoutManager::Inst().OptionPrice(currOptionType);
  UIUtil::SetSprite(sprite_Cost, price.icon());
  // The options of a type share one price, so the only question is whether one is chosen: "all"
  // costs 0.
  UIUtil::SetLabel(label_Cost, Manage::Utility::GetMoneyText(togIndex > 0 ? price.amount : 0));
}

void ScouterSendListItem::SetLockGroup(bool isActive) { UIUtil::SetActive(go_LockGroup, isActive); }

void ScouterSendListItem::OnClickOption(int togIndex) {
  SetCostInfo(togIndex);
  // Comes last because the owner may respond by changing items: after a choice of league it can
  // call Apply on the division's item.
  onClickScoutOption(currOptionType, togIndex);
}

// Leaves the choice alone; the user just gets a message.
void ScouterSendListItem::OnClickLock() {
  constexpr StringId kLeagueFirst{931035};
  AppSound::PlayUISound(UIEffectSound::Ok);
  MessageUI::Active(kLeagueFirst);
}
