/*
 * Fills one list row from a player card and passes taps on with the card's unique id. Apply copies
 * texts, lock state and rosters out of the card, so a later change to the card shows only after
 * another call. Lock, check mark and columns can also be switched on their own. The flags for lock
 * and check are set together with their widgets, so that other code can read them from the row.
 */
#include "cards/lists/ListTypePlayerCardUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/TrainingPhaseUI.h"
#include "cards/tables/SkillListTBL.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/ListTypePlayerCardUI", ListTypePlayerCardUI)

void ShowRegisterBan(const Ref<ToolTip>& toolTip, const PlayerBase& card) {
  constexpr StringId kNotMarketable{990005};
  if (!toolTip) return;
  bool isBanned = Manage::Utility::GetNonMarketRegister(card);
  if (isBanned) toolTip->SetString(kNotMarketable);
  UIUtil::SetActive(toolTip, isBanned);
}

void ListTypePlayerCardUI::Describe(Fields& f) {
  CardUI::Describe(f);
  FIELDS(infoGroup1, infoGroup2, label_Price, sprite_Lock, label_Equip, label_Skill, toggle_Check, sprite_Select,
         btn_Detail, toolTip_RegisterBan, uiTrainingPhase, look);
  METHOD(OnClick);
  METHOD(OnCardCheck);
  METHOD(OnClickDetailInfo);
}

void ListTypePlayerCardUI::Apply(const Ptr<PlayerBase>& pb) {
  if (!pb) return Log::Error("PlayerBase Null : ");
  CardUI::Apply(pb);
  // Needs a PlayerBaseUI somewhere below this object, which draws the card itself.
  object().GetInChildren<Unit::PlayerBaseUI>()->Apply(pb);
  ShowRegisterBan(toolTip_RegisterBan, *pb);
  if (uiTrainingPhase) uiTrainingPhase->SetPhase(pb);
  // A price of 0 counts as no price and shows a dash.
  UIUtil::SetLabel(label_Price, pb->price != 0 ? Manage::Utility::GetMoneyText(pb->price) : "-");
  UIUtil::SetLabel(label_Equip, Format("{0}/{1}", GetEquipCount(*pb), pb->equipSlotCount()));
  const SkillData* skill = SkillListTBL::Find(pb->skillUID);
  UIUtil::SetLabel(label_Skill, skill ? Text(StringId{skill->nameID}) : Text("-"));
  SetLockActive(pb->isLock, pb->IsAwakening());
  isHaveRoster1 = pb->IsIncludeToRoster(1);
  isHaveRoster2 = pb->IsIncludeToRoster(2);
}

// The second flag, for awakening, has no effect on a row.
void ListTypePlayerCardUI::SetLockActive(bool isActive, bool) {
  isLocked = isActive;
  look.ShowLock(sprite_Lock, isActive);
}

void ListTypePlayerCardUI::SetCheckActive(bool isActive) {
  isChecked = isActive;
  if (toggle_Check) toggle_Check->SetQuietly(isActive);
  UIUtil::SetActive(sprite_Select, isActive);
  for (const Ref<Label>& label : {label_Price, label_Equip, label_Skill}) {
    UIUtil::SetColor(label, look.ColorOf(isActive));
  }
}

void ListTypePlayerCardUI::SetDetailActive(bool isActive) { UIUtil::SetActive(btn_Detail, isActive); }

// Pads to three digits, so slot 7 becomes "CARD.(007)" and names sort as text in slot order up to
// 999.
void ListTypePlayerCardUI::SetSlotNo(int index) { object().name = Format("CARD.({0:D3})", index); }

void ListTypePlayerCardUI::SetInfoGroup(CardInfoGroup group) {
  // Any other value leaves the columns as they are; without this, both would be hidden.
  if (group != CardInfoGroup::TypeA && group != CardInfoGroup::TypeB) return;
  UIUtil::SetActive(infoGroup1, group == CardInfoGroup::TypeA);
  UIUtil::SetActive(infoGroup2, group == CardInfoGroup::TypeB);
}

void ListTypePlayerCardUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickUID(uniqueID());
}

void ListTypePlayerCardUI::OnCardCheck() {
  SetCheckActive(!isChecked);
  // Only setting a mark is reported; removing one stays silent.
  if (isChecked) onCardCheck();
}
