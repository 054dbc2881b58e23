/*
 * Shows whether a card has a set bonus, with a detail view of its sets that opens on demand. Apply
 * stores the answer in isSetEquip, and the handlers rely on that flag alone: without a set the
 * view stays closed and a click shows a short message. Apply therefore has to run again whenever
 * the card's equipment changes.
 */
#include "cards/equipment/widgets/EquipSetOnOffUI.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/equipment/widgets/EquipSetDetailInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipSetOnOffUI)

void EquipSetOnOffUI::Describe(Fields& f) {
  FIELDS(sprite_SetOnOff, label_SetOnOff, uiSetDetailView, uiSetInfos);
  METHOD(OnSetDetailOn);
  METHOD(OnSetDetailOff);
  METHOD(OnClickSetOnOff);
}

void EquipSetOnOffUI::Apply(const Ptr<PlayerBase>& player) {
  constexpr int kSpriteOn = 12, kSpriteOff = 8, kLabelOn = 7, kLabelOff = 11;
  constexpr StringId kOn{932145}, kOff{932146};
  isSetEquip = player && player->equipment->GetSetCount() > 0;
  UIUtil::SetColor(sprite_SetOnOff, ContentsColorTBL::GetColor(isSetEquip ? kSpriteOn : kSpriteOff));
  UIUtil::SetLabel(label_SetOnOff, isSetEquip ? kOn : kOff,
                   ContentsColorTBL::GetColor(isSetEquip ? kLabelOn : kLabelOff));
  // Closes a view left open for the previous card. This comes before the return because without a
  // player the widgets below keep their old content.
  OnSetDetailOff();
  if (!player) return;
  for (int index = 0; index < Count(uiSetInfos); ++index) {
    // Past the end of the card's sets this is an empty entry; a widget whose set isn't found gets
    // null and hides itself.
    SetEquip reached = AtOrEmpty(player->equipment->setEquips, index);
    uiSetInfos[index]->Apply(*player, EquipSetTBL::Find(reached.setID));
  }
}

void EquipSetOnOffUI::OnSetDetailOn() { UIUtil::SetActive(uiSetDetailView, isSetEquip); }

void EquipSetOnOffUI::OnSetDetailOff() { UIUtil::SetActive(uiSetDetailView, false); }

void EquipSetOnOffUI::OnClickSetOnOff() {
  constexpr StringId kNoSet{932126};
  if (!isSetEquip) MessageUI::ActiveBriefly(kNoSet);
}
