#include "match/presentation/substitution/PlayerStatCompareUI.h"

#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"
#include "cards/utility/StatUtility.h"
#include "league/GameGlobal.h"
#include "match/actors/Player.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerStatCompareUI)

namespace Unit {

using Item = PlayerStatCompareUI::CompareItem;
using Match::PlayerStatus;

namespace {

int PositionStatOf(const Match::Player& player, PlayerPosition position) {
  return player.playerBase->GetPositionStat(position == PlayerPosition::P ? player.position() : position);
}

bool IsOutOfPosition(int positionStat) {
  return positionStat == PlayerDefinePositionPenaltyTBL::GetData(PositionPenaltyType::PositionStat);
}

float StatAt(const Match::Player& player, PlayerAddStat stat, PlayerPosition position) {
  using enum PlayerAddStat;
  int positionStat = PositionStatOf(player, position);
  auto times = [&](float factor) { return PlayerStatus::CalcBaseStatus(player.playerBase->GetStat(stat), factor); };
  auto less = [&](PositionPenaltyType type) { return times(Item::GetPositionPenalty(positionStat, type)); };
  switch (stat) {
    case P_Stamina:
      return player.playerBase->GetStat(stat);
    case P_Recovery:
      return times(1);
    case P_Spirits:
      return times(positionStat * 0.01f);
    case P_Control:
    case P_Speed:
    case P_Movement:
    case P_Power:
      return Item::GetPitchStatAVG(player, stat, position);
    case B_Defense:
      return IsOutOfPosition(positionStat) ? GameGlobal::minStatusLimit() : times(1);
    case B_LContact:
      return less(PositionPenaltyType::Lcontact_Penalty);
    case B_RContact:
      return less(PositionPenaltyType::Rcontact_Penalty);
    case B_Power:
      return less(PositionPenaltyType::Power_Penalty);
    case B_Throw:
      return less(PositionPenaltyType::Throw_Penalty);
    case B_Speed:
      return less(PositionPenaltyType::Speed_Penalty);
    case B_Eye:
      return less(PositionPenaltyType::Eye_Penalty);
    default:
      return 0;
  }
}

}  // namespace

void PlayerStatCompareUI::StatItem::SetStat(int value) const {
  UIUtil::SetLabel(label_StatValue, value < 1 ? "-" : std::to_string(value));
  UIUtil::SetColor(label_StatValue, value < 1 ? color_None : color_Normal);
}

void PlayerStatCompareUI::StatItem::SetCompare(int result) const {
  UIUtil::SetActive(sprite_Higher, result > 0);
  UIUtil::SetActive(sprite_Lower, result < 0);
  if (result != 0) UIUtil::SetColor(label_StatValue, result > 0 ? color_Higher : color_Lower);
}

void Item::Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) const {
  PlayerAddStat stat = ConvertTo(enum_Stat);
  auto value = [&](const Ptr<PlayerBase>& card) {
    return card && stat != PlayerAddStat::Max ? card->GetStat(stat) : 0;
  };
  SetStatName();
  Show(value(left), value(right));
}

void Item::Apply(Match::Player* left, Match::Player* right, PlayerPosition position) const {
  auto value = [&](Match::Player* player) { return player ? GetStatus(*player, ConvertTo(enum_Stat), position) : 0; };
  SetStatName();
  Show(value(left), value(right));
}

void Item::Apply(PlayerStat stat, const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) {
  SetType(stat);
  Apply(left, right);
}

void Item::Apply(PlayerStat stat, Match::Player* left, Match::Player* right, PlayerPosition position) {
  SetType(stat);
  Apply(left, right, position);
}

void Item::SetStatName() const { UIUtil::SetLabel(label_StatName, Manage::Utility::GetStatName(enum_Stat)); }

void Item::Show(int left, int right) const {
  item_LStat.SetStat(left);
  item_LStat.SetCompare(Compare(left, right));
  item_RStat.SetStat(right);
  item_RStat.SetCompare(Compare(right, left));
}

PlayerPosition Item::GetPosition(const Match::Player* left, const Match::Player* right, bool isLeft) const {
  if (!isLeft && left && right && left->isPitcher()) return right->pitcherPos();
  const Match::Player* player = left ? left : right;
  if (!player) return PlayerPosition::None;
  return enum_Stat > PlayerStat::P_Recovery ? player->batterPos() : player->pitcherPos();
}

int Item::Compare(int left, int right) { return left < 1 || right < 1 ? 0 : (left > right) - (left < right); }

int Item::GetStatus(Match::Player& player, PlayerAddStat stat, PlayerPosition position) {
  return TruncToInt(std::nearbyint(StatAt(player, stat, position)));
}

float Item::GetPitchStatAVG(const Match::Player& player, PlayerAddStat stat, PlayerPosition position) {
  float factor = PlayerStatus::FindStaminaDecRate(player.StaminaRate()) * PositionStatOf(player, position) * 0.01f;
  return PlayerStatus::LimitStatus(player.playerBase->GetStat(stat) * factor);
}

float Item::GetPositionPenalty(int positionStat, PositionPenaltyType type) {
  return IsOutOfPosition(positionStat) ? 1 - PlayerDefinePositionPenaltyTBL::GetData(type) * 0.01f : 1;
}

void PlayerStatCompareUI::Reset() {
  for (const Item& item : item_Compare) item.Reset();
}

void PlayerStatCompareUI::Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) {
  for (const Item& item : item_Compare) item.Apply(left, right);
}

void PlayerStatCompareUI::Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right, bool isPitcher) {
  SetTypes(isPitcher);
  Apply(left, right);
}

void PlayerStatCompareUI::Apply(Match::Player* left, Match::Player* right, PlayerPosition position) {
  for (const Item& item : item_Compare) item.Apply(left, right, position);
}

void PlayerStatCompareUI::Apply(Match::Player* left, Match::Player* right, bool isPitcher, PlayerPosition position) {
  SetTypes(isPitcher);
  Apply(left, right, position);
}

void PlayerStatCompareUI::SetTypes(bool isPitcher) {
  for (size_t i = 0; i < item_Compare.size(); ++i) item_Compare[i].SetType(ListedStats(isPitcher)[i]);
}

}  // namespace Unit
