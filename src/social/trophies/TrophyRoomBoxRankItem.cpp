/*
 * Fills one row of a trophy's ranking, with dashes in place of the texts when the team is not in
 * the table.
 */
#include "social/trophies/TrophyRoomBoxRankItem.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/TrophyRoomBoxRankItemUI", TrophyRoomBoxRankItem)

void TrophyRoomBoxRankItem::Describe(Fields& f) {
  FIELDS(label_Rank, label_TeamName, label_Total, sprite_Rank, sprite_Symbol, sprite_Nation);
  METHOD(OnClickLineUp);
}

void TrophyRoomBoxRankItem::Apply(const Trophy::TrophyRoomRankData& row) {
  using namespace Manage::Utility;
  // The row in the list does not outlive the filling of the box, but a later tap still needs its
  // user key and division.
  rankData = row;
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(row.teamID);
  UIUtil::SetLabel(label_Rank, team ? std::to_string(row.rank) : "-");
  UIUtil::SetLabel(label_TeamName, team ? AsTyped(row.teamName) : "-");
  UIUtil::SetLabel(label_Total, team ? GetMoneyText(row.totalCount) : "-");
  UIUtil::SetActive(sprite_Symbol, team != nullptr);
  // The nation needs both a known team and the QSL configuration.
  UIUtil::SetActive(sprite_Nation, team && Config::isQSL());
  // The rest reads the team's symbol, which a missing team does not have.
  if (!team) return;
  UIUtil::SetColor(sprite_Rank, GetColorByRankBG(row.rank));
  UIUtil::SetSprite(AppAtlas::Utility::GetTeamSymbolAtlas(sprite_Symbol), team->teamSymbol);
  if (Config::isQSL()) SetNationIcon(sprite_Nation, row.nation, false);
}
