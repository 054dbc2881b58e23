#pragma once

#include "app/helpers/BitFlag.h"
#include "cards/PlayerEnums.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class PlayerBase;
struct PlayerInMatch;

namespace Unit {

/// The card's stat of the same name; `Max` if there is none.
PlayerAddStat ConvertTo(UnitEnum::PlayerStat stat);

using StatOrder = std::array<UnitEnum::PlayerStat, 7>;
/// The seven stats of a pitcher or of a batter, in the order in which a list shows them.
const StatOrder& ListedStats(bool isPitcher);
/// The same seven stats in the order for two columns, as on the back of a card: from left to right, line after line.
const StatOrder& PairedStats(bool isPitcher);

/// The name and the value of one stat.
struct StatUI {
  void SetType(UnitEnum::PlayerStat type) { statType = type; }
  void FindUIs(const Ref<Object>& root);
  /// Adds up what the sources in `flag`, such as training, give to the card's stat; by default, those that count in its
  /// overall.
  void Apply(const Ptr<PlayerBase>& card, std::optional<Bit32Flag> flag = {}) const;
  void Apply(const PlayerInMatch& player) const;
  void SetActive(bool value) const;
  void Reset() const;

  UnitEnum::PlayerStat statType{};
  Ref<Label> label_StatValue, label_StatName;
  RECORD_FIELDS(statType, label_StatValue, label_StatName)

 private:
  void Show(int value) const;
};

/// A list of stats, of a card or of a player in a match.
class PlayerStatUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(stats); }

  /// Makes a row out of each object below this one that is named after a stat.
  void FindUIs();
  void AddUIs(UnitEnum::PlayerStat type);
  /// Without a card every row shows a dash.
  void Apply(const Ptr<PlayerBase>& card, std::optional<Bit32Flag> flag = {});
  void Apply(const PlayerInMatch& player);
  void SetType(int index, UnitEnum::PlayerStat type);
  void SetTypes(const StatOrder& types);
  using UIBase::SetActive;
  void SetActive(int index, bool value);

  std::vector<StatUI> stats;
};

}  // namespace Unit
