#include "team/recruit/pieces/dismantle/PlayerPieceListUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/widgets/TargetSlotUI.h"
#include "engine/scene/FieldList.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(PlayerPieceListUI)

/// The cards that can be taken apart: fully grown ones that are neither locked nor in a roster.
static CardList Candidates() {
  return Those(CardManager::Inst().GetNonRosterPlayers_Player(),
               [](const auto& card) { return card->playerEnchant >= kMaxEnchant && !card->isLock; });
}

void PlayerPieceListUI::Describe(Fields& f) {
  FIELDS(piecePlayerListUI, targetSlotUI, go_Event, label_Event);
  METHOD(OnClickTarget);
}

void PlayerPieceListUI::Apply() {
  using namespace Manage::Utility;
  constexpr StringId kHighOverall{928072}, kLowOverall{928073}, kHint{928025};
  constexpr int kEventBonus = 928027;
  selectUID = 0;
  int bonus = Net::EVENT_INFO::pieceAddRate;
  go_Event->SetActive(bonus > 0);
  UIUtil::SetLabel(label_Event, GetStringFormat(kEventBonus, bonus));
  targetSlotUI->DeselectTarget();
  piecePlayerListUI->Initialize({.cards = [](auto) { return Candidates(); },
                                 .sorts = {{kHighOverall, CompareByOverRall}, {kLowOverall, CompareByOverRall_Down}},
                                 .fill = {this, &PlayerPieceListUI::FillCell},
                                 .onClickCard = {this, &PlayerPieceListUI::OnClickCardItem}});
  piecePlayerListUI->HideMenuCategory();
  piecePlayerListUI->SetDesc(kHint);
  piecePlayerListUI->Reload();
}

void PlayerPieceListUI::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const {
  if (card->uniqueID == selectUID) cell.SetSelect(Card::SelectType::Dest);
  cell.SetPrice(card->price);
}

void PlayerPieceListUI::OnClickCardItem(int uniqueID) {
  selectUID = uniqueID == selectUID ? 0 : uniqueID;
  piecePlayerListUI->Redraw();
  targetSlotUI->SelectTarget(CardManager::Inst().FindCard(selectUID));
}

void PlayerPieceListUI::OnClickTarget() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickSelect(selectUID);
}
