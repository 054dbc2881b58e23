#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class PotentialAddStatUI;

/// The potential of the seven stats of a card's role.
class PotentialStatUI : public Component {
 public:
  void Describe(Fields& f) override;
  void SetAction(const Callback<PlayerAddStat>& action);
  /// Shows the card's potential; the rows are empty for a card without any, or for null.
  void SetUI(const Ptr<PlayerBase>& player);
  /// `Max` chooses no row.
  void SetSelect(PlayerAddStat selectType, std::optional<int> nextSlot = {});
  /// Lights run along the emptied rows while the open steps are dealt anew among the stats.
  void SetShuffling(bool value);
  Ref<PotentialAddStatUI> Find(PlayerAddStat stat) const;

 private:
  std::vector<Ref<PotentialAddStatUI>> addStatUIs;
};
