#pragma once

namespace Synergy {
struct Progress;
}

/// Shows the members of the chosen synergy, and dims those who are not in the roster. A synergy is a group of players
/// who gain a skill when they play together.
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
