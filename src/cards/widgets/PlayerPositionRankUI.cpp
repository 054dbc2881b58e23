/*
 * Shows how well a player fits each listed position. The panel passes the card and its language to
 * each row, which writes the position's name, then the grade, then the background's colour. Grade
 * and colour both come from the band that `PlayerDefinePositionColorTBL` finds for the card's stat
 * at that position.
 */
#include "cards/widgets/PlayerPositionRankUI.h"

#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefinePositionColorTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerPositionRankUI)

namespace Unit {

void PlayerPositionRank::Apply(const Ptr<PlayerBase>& card, UnitEnum::Language language) const {
  SetPosition(language, enum_PlayerPosition);
  SetRank(card, enum_PlayerPosition);
  SetRankBG(card->GetPositionStat(enum_PlayerPosition));
}

void PlayerPositionRank::SetPosition(UnitEnum::Language language, PlayerPosition position) const {
  using namespace Manage::Utility;
  // Every language other than Korean gets the English name.
  bool isLocal = language == UnitEnum::Language::Korean;
  UIUtil::SetLabel(label_Position, isLocal ? GetPositionName(position) : GetPositionNameENG(position));
}

void PlayerPositionRank::SetRank(int positionStat) const {
  const GradeBand* band = PlayerDefinePositionColorTBL::FindBand(positionStat);
  UIUtil::SetLabel(label_Rank, band ? band->grade : "");
}

void PlayerPositionRank::SetRank(const Ptr<PlayerBase>& card, PlayerPosition position) const {
  SetRank(card->GetPositionStat(position));
}

void PlayerPositionRank::SetRankBG(int positionStat) const {
  // Without a band the background keeps its last colour, while `SetRank` empties the grade's
  // label.
  if (const GradeBand* band = PlayerDefinePositionColorTBL::FindBand(positionStat)) {
    UIUtil::SetColor(sprite_RankBG, GetRankColor(positionStat).WithAlpha(band->alpha));
  }
}

Color PlayerPositionRank::GetRankColor(int value) {
  const GradeBand* band = PlayerDefinePositionColorTBL::FindBand(value);
  return band ? ContentsColorTBL::GetColor(band->colorNo) : Color::White();
}

void PlayerPositionRankUI::Apply(const Ptr<PlayerBase>& card) {
  if (!card) return;
  for (const PlayerPositionRank& row : positionRanks) row.Apply(card, enum_Language);
}

void PlayerPositionRankUI::SetType(int index, PlayerPosition position) {
  // An index without a row is ignored. The new position appears on screen with the next `Apply`.
  if (HasIndex(positionRanks, index)) positionRanks[index].SetType(position);
}

}  // namespace Unit
