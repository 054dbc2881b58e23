/*
 * Fills a small entry with the name, year and year icon of a picked card, or hides it when there
 * is none.
 */
#include "economy/packs/EffectCardDraft_SE_SelectList.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/Draft/Pick", EffectCardDraft_SE_SelectList)

void EffectCardDraft_SE_SelectList::Describe(Fields& f) { FIELDS(label_Name, label_Year, sprite_YearBG); }

void EffectCardDraft_SE_SelectList::Apply(const Ptr<PlayerBase>& player) {
  SetActive(player != nullptr);
  // Has to come before playerData is read, since an unused entry is given null.
  if (!player) return;
  const PlayerData* data = player->playerData.get();
  UIUtil::SetLabel(label_Name, player->name());
  UIUtil::SetLabel(label_Year, Card::Utility::GetYearText(data));
  Card::Utility::SetCardIcon(sprite_YearBG, Card::Utility::GetYearIcon(data, UnitEnum::Size::Large, false), true);
}
