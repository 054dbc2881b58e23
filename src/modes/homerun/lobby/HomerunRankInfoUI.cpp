#include "modes/homerun/lobby/HomerunRankInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/ColorUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "league/TeamUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Homerun/Item/RankRow", HomerunRankListItem)
COMPONENT(HomerunRankInfoUI)

using namespace Manage::Utility;

void HomerunRankListItem::Describe(Fields& f) {
  FIELDS(sprite_RankBG, sprite_TeamIcon, sprite_Mine, label_Rank, label_TeamName, label_PlayerName, label_Value, card);
}

void HomerunRankListItem::Apply(const Homerun::UserRankInfo& ranker) {
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(ranker.recordInfo.rank));
  UIUtil::SetLabel(label_Rank, std::to_string(ranker.recordInfo.rank));
  Unit::TeamMarks::SetSymbol(sprite_TeamIcon, GetTeamIDFromTeamNO(ranker.teamUID), UnitEnum::TeamSymbol::Symbol_64,
                             false);
  UIUtil::SetLabel(label_TeamName, AsTyped(ranker.teamName));
  UIUtil::SetLabel(label_Value, GetMoneyText(ranker.recordInfo.value));
  UIUtil::SetActive(sprite_Mine, ranker.userKey == UserBase::Inst().nUserKey());

  Ptr<PlayerBase> batter = PlayerFactory::BuildNewCard(ranker.playerID, ranker.playerEnchant, ranker.playerRankup);
  card->SetActive(bool(batter));
  if (batter) card->Apply(batter);
  UIUtil::SetLabel(label_PlayerName, batter ? batter->name() : "");
}

void HomerunRankInfoUI::Describe(Fields& f) { FIELDS(scrollView, grid); }

void HomerunRankInfoUI::ApplyRankInfo(std::vector<Homerun::UserRankInfo> list) {
  rankers = std::move(list);
  grid->onFill = {this,
                  [this](Object& row, int, int index) { row.Get<HomerunRankListItem>()->Apply(At(rankers, index)); }};
  grid->SetCount(Count(rankers));
  scrollView->ResetPosition();
}
