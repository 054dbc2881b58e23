#pragma once

#include "modes/results/MatchResultGroupUI.h"

class VersusManager;
struct VersusInfo;

/// The first page after a live match: the score, and then the user's class or, after a friendly one, his team's feats.
class VersusMatchResultViewUI : public MatchResultGroupUI {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusManager& versusMgr);

 private:
  void ApplyGrade(const VersusInfo& info);
  void OnClickFriend();
  void OnClickGameRecord();

  /// The opponent.
  std::string friendName;
};
