#pragma once

#include "modes/results/MatchResultGroupUI.h"

class VersusManager;
struct VersusInfo;

/// The first page after a live match: the score, and the user's class or, if it was friendly, the team's highlights.
class VersusMatchResultViewUI : public MatchResultGroupUI {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusManager& versusMgr);

 private:
  void ApplyGrade(const VersusInfo& info);
  void OnClickFriend();
  void OnClickGameRecord();

  /// The opponent's name.
  std::string friendName;
};
