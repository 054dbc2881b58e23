#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class PotentialAddStatUI;

/// The potential of a card: one row for each of the seven stats of its role, with the steps of that stat.
class PotentialStatUI : public Component {
 public:
  void Describe(Fields& f) override;
  void SetAction(const Callback<PlayerAddStat>& action);
  /// Shows the card's potential; the rows are empty for a card without any, or for null.
  void SetUI(const Ptr<PlayerBase>& player);
  /// `Max` chooses no row.
  void SetSelect(PlayerAddStat selectType, std::optional<int> nextSlot = {});
  /// Empties the rows and lets lights run along them, while the open steps are spread over the stats at random.
  void SetShuffling(bool value);
  Ref<PotentialAddStatUI> Find(PlayerAddStat stat) const;

 private:
  std::vector<Ref<PotentialAddStatUI>> addStatUIs;
};
