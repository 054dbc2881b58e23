#pragma once

namespace Synergy {
struct Progress;
}

/// The members of the chosen synergy, a group of players who gain a skill when they play together; those who are not in
/// the roster are dimmed.
class SynergyDetailInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows the members; null if no synergy is chosen.
  void Apply(const Synergy::Progress* progress);

 private:
  Ref<Object> uiPlayerList, goNullGroup;
  /// Each holds a card and the veil "sprite_Absent".
  std::vector<Ref<Object>> members;
};
