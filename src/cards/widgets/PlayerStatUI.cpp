/*
 * Lists stats by name and value, from a card or from a player in a match. Each row holds a
 * `PlayerStat`: for a card, `ConvertTo` translates it into the card's own enum, while a match
 * player's values are indexed by it directly. `ListedStats` and `PairedStats` supply orders that
 * `SetTypes` can give to the rows before they are drawn.
 */
#include "cards/widgets/PlayerStatUI.h"

#include "cards/PlayerBase.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/PlayerInMatch.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerStatUI)

namespace Unit {

using UnitEnum::PlayerStat;

PlayerAddStat ConvertTo(PlayerStat stat) {
  using enum PlayerAddStat;
  // Indexed by `PlayerStat`, so the entries must follow that enum's order. Index 0 has no
  // counterpart and gives `Max`, as does an index past the end.
  constexpr std::array stats{Max,        P_Power,    P_Control, P_Movement, P_Speed, P_Stamina, P_Spirits, P_Recovery,
                             B_RContact, B_LContact, B_Power,   B_Eye,      B_Speed, B_Defense, B_Throw};
  return HasIndex(stats, ToInt(stat)) ? stats[ToInt(stat)] : Max;
}

const StatOrder& ListedStats(bool isPitcher) {
  using enum PlayerStat;
  // Static, because the function returns a reference to one of them.
  static constexpr StatOrder pitcher{P_Control, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery},
      batter{B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw};
  return isPitcher ? pitcher : batter;
}

const StatOrder& PairedStats(bool isPitcher) {
  using enum PlayerStat;
  // The first four of `ListedStats` form the left column and the last three the right. For
  // pitchers, `P_Control` is followed by `P_Stamina`, the fifth in the list; `P_Speed` is alone on
  // the last line.
  static constexpr StatOrder pitcher{P_Control, P_Stamina, P_Movement, P_Spirits, P_Power, P_Recovery, P_Speed},
      batter{B_LContact, B_Speed, B_RContact, B_Defense, B_Power, B_Throw, B_Eye};
  return isPitcher ? pitcher : batter;
}

void StatUI::FindUIs(const Ref<Object>& root) {
  label_StatValue = root->Find<Label>("Label_StatValue");
  label_StatName = root->Find<Label>("Label_StatName");
}

void StatUI::Apply(const Ptr<PlayerBase>& card, std::optional<Bit32Flag> flag) const {
  PlayerAddStat stat = ConvertTo(statType);
  // The card is tested before its `playerStatus` is read for the default flag. A null card or a
  // stat without a counterpart shows 0.
  Show(card && stat != PlayerAddStat::Max ? card->GetStat(stat, flag.value_or(card->playerStatus.overallFlag())) : 0);
}

void StatUI::Apply(const PlayerInMatch& player) const {
  // Rounds to the nearest whole number. In the default rounding mode a half goes to the even
  // neighbour: 72.5 becomes 72 and 73.5 becomes 74.
  Show(TruncToInt(std::nearbyint(AtOrEmpty(player.stats, statType))));
}

void StatUI::Show(int value) const {
  UIUtil::SetLabel(label_StatValue, std::to_string(value));
  UIUtil::SetLabel(label_StatName, Manage::Utility::GetStatName(statType));
}

void StatUI::SetActive(bool value) const {
  UIUtil::SetActive(label_StatValue, value);
  UIUtil::SetActive(label_StatName, value);
}

void StatUI::Reset() const {
  UIUtil::SetLabel(label_StatValue, "-");
  UIUtil::SetLabel(label_StatName, "-");
}

void PlayerStatUI::FindUIs() {
  stats.clear();
  for (int stat = ToInt(PlayerStat::P_Power); stat < ToInt(PlayerStat::Max); ++stat) AddUIs(PlayerStat(stat));
}

void PlayerStatUI::AddUIs(PlayerStat type) {
  Ref<Object> root = object().Find(NameOf(type));
  if (!root) return;
  stats.emplace_back().SetType(type);
  stats.back().FindUIs(root);
}

void PlayerStatUI::Apply(const Ptr<PlayerBase>& card, std::optional<Bit32Flag> flag) {
  for (const StatUI& row : stats) card ? row.Apply(card, flag) : row.Reset();
}

void PlayerStatUI::Apply(const PlayerInMatch& player) {
  for (const StatUI& row : stats) row.Apply(player);
}

void PlayerStatUI::SetType(int index, PlayerStat type) {
  if (HasIndex(stats, index)) stats[index].SetType(type);
}

void PlayerStatUI::SetTypes(const StatOrder& types) {
  // Rows beyond the seven types keep the type they had, and types without a row are dropped.
  for (int i = 0; i < Count(types); ++i) SetType(i, types[i]);
}

void PlayerStatUI::SetActive(int index, bool value) {
  if (HasIndex(stats, index)) stats[index].SetActive(value);
}

}  // namespace Unit
