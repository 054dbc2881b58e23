#include "social/club/buffs/ClubBuffItemUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/BuffTexts.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TouchArea.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ClubBuffTBL.h"

TEMPLATE("Club/ItemUI/ClubBuffItemUI", ClubBuffItemUI)

void ClubBuffItemUI::Describe(Fields& f) {
  FIELDS(object_LockGroup, object_EmptyGroup, object_BuffGroup, object_Selected, texture_Icon, label_Value, label_Time,
         label_Level);
  METHOD(OnClickAction);
}

void ClubBuffItemUI::Apply(const Club::BuffSlot& buffSlot, int idx) {
  constexpr StringId kLevel{970249};
  slot = buffSlot;
  isExpire = false;
  SetSelected(false);
  UIUtil::SetActive(object_LockGroup, slot->isLock);
  UIUtil::SetActive(object_EmptyGroup, !slot->isLock && !slot->isEqiup());
  ShowBuff(slot->isLock ? 0 : slot->buffID);
  auto opens = std::ranges::find_if(ClubLevelUpTBL::Rows(),
                                    [&](const ClubLevelUpData& level) { return level.buffSlotCount >= idx; });
  if (opens != ClubLevelUpTBL::Rows().end())
    UIUtil::SetLabel(label_Level, Manage::Utility::GetStringFormat(kLevel, opens->level));
}

void ClubBuffItemUI::Apply(int buffID) {
  slot.reset();
  SetSelected(false);
  UIUtil::SetActive(object_LockGroup, false);
  UIUtil::SetActive(object_EmptyGroup, false);
  UIUtil::SetLabel(label_Time, "");
  ShowBuff(buffID);
}

void ClubBuffItemUI::SetChoosable(bool isChoosable) {
  UIUtil::SetEnable(object().Get<TouchArea>(), isChoosable);
  if (!isChoosable) UIUtil::SetActive(object_EmptyGroup, false);
}

void ClubBuffItemUI::SetSelected(bool isSelected) { UIUtil::SetActive(object_Selected, isSelected); }

void ClubBuffItemUI::OnClickAction() {
  if (!slot || !slot->isLock) onAction();
}

void ClubBuffItemUI::OnUpdate() {
  if (!slot || slot->isLock || !slot->isEqiup() || isExpire) return;
  UIUtil::SetLabel(label_Time, Club::Utility::GetTime(slot->expireTimer.remainTime()));
  if (!slot->expireTimer.isExpire()) return;
  isExpire = true;
  onExpire();
}

void ClubBuffItemUI::ShowBuff(int buffID) {
  UIUtil::SetActive(object_BuffGroup, buffID > 0);
  if (buffID <= 0) return;
  UIUtil::SetTexture(texture_Icon, Club::Utility::GetBuffIcon(buffID));
  UIUtil::SetLabel(label_Value, Club::Utility::GetStringBuffEff(ClubBuffTBL::GetData(buffID)));
}
