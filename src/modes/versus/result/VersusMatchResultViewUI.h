#pragma once

#include "modes/results/MatchResultGroupUI.h"

class VersusManager;
struct VersusInfo;

/// The first page after a match against another user: the score, and the user's class or, if the match was friendly,
/// the team's highlights.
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
