#pragma once

#include "cards/PlayerEnums.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"

class PlayerBase;

/// What growth has done to a card: its overall and seven stats before and after, and its new price.
class GrowthSummaryUI : public Component {
 public:
  using Stats = std::array<PlayerAddStat, 7>;

  /// The stat of each row.
  static const Stats& StatsOf(bool isPitcher);
  /// The colour in which the new figures are shown after a success or a failure.
  static Color VerdictColor(bool isSuccess);

  void Describe(Fields& f) override;
  void Apply(const PlayerBase& before, const PlayerBase& after, bool isSuccess = true);
  /// Replaces the figures that `Apply` has put into a row. Without `after`, the row shows only `before`.
  void SetRow(int row, int before, std::optional<int> after, bool isSuccess = true);

  Ref<Object> go_Price;

 private:
  struct StatRow {
    Ref<Label> Label_1, Label_2, Label_3, label_Gain;
    Ref<Object> go_Arrow;
    RECORD_FIELDS(Label_1, Label_2, Label_3, label_Gain, go_Arrow)
  };

  std::vector<StatRow> group_SuccessStat;
  Ref<Label> Label_Old, Label_New, label_Auction_Price;
};
