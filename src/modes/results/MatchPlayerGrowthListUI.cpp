#include "modes/results/MatchPlayerGrowthListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ScrollView.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchPlayerGrowthListItem", MatchPlayerGrowthListItemUI)
TEMPLATE("Match/MatchPlayerGrowthListUI", MatchPlayerGrowthListUI)

using EXP = Match::GameReward::EXP;

void MatchPlayerGrowthListItemUI::Describe(Fields& f) {
  FIELDS(label_Year, label_Name, label_Enchant, label_Position, label_Level, sprite_Year, sprite_Encahnt,
         progressBar_ExpBefore, progressBar_ExpAfter, button_Grow);
  METHOD(OnClickGrow);
}

void MatchPlayerGrowthListItemUI::Apply(const EXP& exp, Callback<int> onClick) {
  uniqueID = exp.uID;
  onClickGrow = std::move(onClick);
  const PlayerData* player = PlayerTBL::Find(exp.pID);
  if (!player) return;
  SetPlayerInfo(exp, *player);
  SetLevelAndExpProgressBar();
  UIUtil::SetActive(button_Grow, false);
}

void MatchPlayerGrowthListItemUI::SetPlayerInfo(const EXP& exp, const PlayerData& player) {
  using namespace Card::Utility;
  UIUtil::SetLabel(label_Year, GetYearText(&player));
  SetCardIcon(sprite_Year, GetYearIcon(&player, Size::Large, false));
  UIUtil::SetLabel(label_Name, player.name());
  UIUtil::SetLabel(label_Enchant, GetEnchantText(exp.enchant));
  SetCardIcon(sprite_Encahnt, GetEnchantBG(exp.enchant, Size::Large, false));
  UIUtil::SetLabel(label_Position, Manage::Utility::GetPositionNameENG(PlayerPosition(exp.position)));
}

// Shows zeros, because the server reports neither level nor experience.
void MatchPlayerGrowthListItemUI::SetLevelAndExpProgressBar() {
  constexpr StringId kLevel{900209};
  UIUtil::SetLabel(label_Level, Manage::Utility::GetStringFormat(kLevel, 0), CustomColor::Color_11);
  UIUtil::SetProgressBar(progressBar_ExpBefore, 0);
  UIUtil::SetProgressBar(progressBar_ExpAfter, 0);
}

void MatchPlayerGrowthListItemUI::OnClickGrow() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickGrow(uniqueID);
}

void MatchPlayerGrowthListUI::Describe(Fields& f) { FIELDS(sv, grid, goTemplate); }

void MatchPlayerGrowthListUI::Init() {
  if (!goTemplate) goTemplate = LoadTemplate("Match/MatchPlayerGrowthListItem");
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), goTemplate, 12, 4);
}

void MatchPlayerGrowthListUI::Apply(std::vector<EXP> lst, const Callback<int>& onClick) {
  if (lst.empty()) return;
  goPool->Remove(grid->object());
  Sort(lst, EXP::CompareByIndex);
  for (const EXP& exp : lst) goPool->AddChild(grid->object())->Get<MatchPlayerGrowthListItemUI>()->Apply(exp, onClick);
  sv->ResetPosition();
}
