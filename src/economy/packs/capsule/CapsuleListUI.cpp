/*
 * Lists the machine's prizes with their stock, and the time the machine stays, all read from
 * CapsuleManager. Nothing here updates by itself: the stock and the time are those at the last
 * call of CapsuleListUI::Apply.
 */
#include "economy/packs/capsule/CapsuleListUI.h"

#include "app/text/TextUtility.h"
#include "economy/packs/capsule/CapsuleLook.h"
#include "economy/packs/capsule/CapsuleManager.h"
#include "economy/packs/capsule/CapsuleTables.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Capsule/CapsuleListItem", CapsuleListItem)
COMPONENT(CapsuleListUI)

using namespace Capsule;
using Manage::Utility::GetStringFormat;

void CapsuleListItem::Describe(Fields& f) {
  FIELDS(sprite_Icon, texture_IconEff, sprite_SoldOut, label_Name, label_Count);
}

void CapsuleListItem::Apply(const CapsuleData& data) {
  bool isSpecial = IsSpecial(data.type);
  // An unknown type keeps the icon that the row had before.
  if (const CapsuleInfo* info = CapsuleInfoTBL::Find(data.type)) UIUtil::SetSprite(sprite_Icon, info->name);
  UIUtil::SetActive(texture_IconEff, isSpecial);
  // LookOf is asked only for special types, since it would give any other type the colours of the
  // last special one.
  if (isSpecial) UIUtil::SetColor(texture_IconEff, LookOf(data.type).glow);
  UIUtil::SetLabel(label_Name, PrizeName(data.itemUID, data.itemQt),
                   isSpecial ? UIUtil::Tint(LookOf(data.type).name) : CustomColor::Color_05);
  UIUtil::SetActive(sprite_SoldOut, data.remainQt < 1);
  // At 0 the number is blank and the sold-out sign stands in for it.
  UIUtil::SetLabel(label_Count, data.remainQt > 0 ? std::to_string(data.remainQt) : "");
}

void CapsuleListUI::Describe(Fields& f) { FIELDS(rows, label_Time); }

void CapsuleListUI::Apply() {
  const std::vector<CapsuleData>& prizes = CapsuleManager::Inst().lstData;
  // Goes through the rows, not the prizes: spare rows are hidden, and prizes beyond the last row
  // aren't shown.
  for (int i = 0; i < Count(rows); ++i) {
    rows[i]->SetActive(HasIndex(prizes, i));
    if (HasIndex(prizes, i)) rows[i]->Apply(prizes[i]);
  }
  SetTime();
}

void CapsuleListUI::SetTime() {
  constexpr StringId kHours{936142}, kMinutes{936143}, kUnderAMinute{936145};
  TimeSpan left = CapsuleManager::Inst().timer.remainTime();
  // The hours are the whole time left, days included: 1 day, 2 hours and 5 minutes become 26 hours
  // and 5 minutes. Minutes below 0 are raised to 0, which leads to the text for less than a
  // minute.
  int hours = TruncToInt(left.totalHours()), minutes = std::max(0, left.minutes());
  UIUtil::SetLabel(label_Time, hours >= 1 ? GetStringFormat(kHours, hours, minutes)
                                          : GetStringFormat(minutes < 1 ? kUnderAMinute : kMinutes, minutes));
}
